import { useEffect, useState } from 'react';

import { runWhenIdle } from '@/lib/runWhenIdle';

let isAppDrawn = false;

/** Whether the app's very first frame is on screen, for what may come a moment after it but never again late. */
export function useIsAppDrawn(): boolean {
  const [isDrawn, setIsDrawn] = useState(isAppDrawn);
  useEffect(() => {
    if (isAppDrawn) return setIsDrawn(true);
    return runWhenIdle(() => {
      isAppDrawn = true;
      setIsDrawn(true);
    });
  }, []);
  return isDrawn;
}
