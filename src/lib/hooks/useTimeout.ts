/*
 * Gives a component one timer that it can set, replace and clear; unless told otherwise,
 * unmounting clears it.
 */
import { useEffect, useMemo, useRef } from 'react';

interface Pending<A extends unknown[]> {
  callback: (...input: A) => void;
  delay: number;
  args?: A;
}

/** Holds one pending timer; a new one takes its place. */
export function useTimeout({ autoClearOnUnmount = true }: { autoClearOnUnmount?: boolean } = {}) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Must stay the same object across renders: a new one would run the effect's cleanup below and
  // clear a pending timer.
  const timeout = useMemo(() => {
    const clear = () => clearTimeout(timer.current);
    return {
      clear,
      set<A extends unknown[]>({ callback, delay, args }: Pending<A>) {
        clear();
        timer.current = setTimeout(() => callback(...((args ?? []) as A)), delay);
      },
    };
  }, []);
  useEffect(() => (autoClearOnUnmount ? timeout.clear : undefined), [autoClearOnUnmount, timeout]);
  return timeout;
}
