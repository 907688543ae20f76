import { useCallback, useRef } from 'react';

const SHORT_MS = 500;

/** Wraps a press, so that a quick second one does nothing. */
export function useThrottled<A extends unknown[]>(run: (...input: A) => void) {
  const last = useRef(-Infinity);
  return useCallback(
    (...input: A) => {
      const now = performance.now();
      if (now - last.current < SHORT_MS) return;
      last.current = now;
      run(...input);
    },
    [run],
  );
}
