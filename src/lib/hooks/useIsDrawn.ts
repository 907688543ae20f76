import { useEffect, useState } from 'react';

import { runWhenIdle } from '@/lib/runWhenIdle';

/** Turns true once the first frame is on screen, for what that frame need not wait for. */
export function useIsDrawn(): boolean {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => runWhenIdle(() => setIsDrawn(true)), []);
  return isDrawn;
}
