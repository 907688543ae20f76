import { useCallback, useEffect, useRef } from 'react';

/** Runs a callback at its first call only, for as long as the component is shown. */
export function useCallbackOnce(callback: () => void): () => void {
  const latest = useRef(callback);
  const wasCalled = useRef(false);
  useEffect(() => {
    latest.current = callback;
  });
  return useCallback(() => {
    if (wasCalled.current) return;
    wasCalled.current = true;
    latest.current();
  }, []);
}
