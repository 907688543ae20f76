import { useEffect, useState } from 'react';

import { runWhenIdle } from '@/lib/runWhenIdle';

const STEP = 3;

/**
 * The properties of a list that draws its rows a few at a time, between which the app answers. Of as many first rows as
 * there are, one step follows another whenever nothing else is to be done; the list itself asks for the others.
 */
export function useRowSteps(rowCount: number, firstRows: number) {
  const [initialNumToRender, setCount] = useState(STEP);
  const isDrawn = initialNumToRender >= Math.min(rowCount, firstRows);
  useEffect(() => {
    if (isDrawn) return;
    return runWhenIdle(() => setCount(initialNumToRender + STEP));
  }, [initialNumToRender, isDrawn]);
  return { initialNumToRender, maxToRenderPerBatch: STEP };
}
