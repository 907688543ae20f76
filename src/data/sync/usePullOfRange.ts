import { useEffect } from 'react';

/** Starts to pull the range that a screen shows, at first and whenever it changes. The bounds are milliseconds. */
export function usePullOfRange(startPull: (from: Date, to: Date) => void, from: number, to: number): void {
  useEffect(() => startPull(new Date(from), new Date(to)), [startPull, from, to]);
}
