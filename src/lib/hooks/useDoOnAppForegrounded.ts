import { useEffect, useRef } from 'react';

import { useAppWasForegrounded } from './useAppState';

/** Runs the newest callback at each return to the app, never at mount. */
export function useDoOnAppForegrounded(callback: () => void): void {
  const newest = useRef(callback);
  useEffect(() => {
    newest.current = callback;
  });
  const cameBack = useAppWasForegrounded();
  useEffect(() => {
    if (cameBack) newest.current();
  }, [cameBack]);
}
