import { useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** The views that want a camera. The last one has it. */
let views: symbol[] = [];
const listeners = new Set<() => void>();

function change(next: symbol[]) {
  views = next;
  listeners.forEach((listener) => listener());
}
const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};
const without = (view: symbol) => views.filter((other) => other !== view);

/**
 * Android has one camera session for the whole app: whoever begins one ends all others, and these stay black for good. So
 * only the view that was opened last, or started last, holds a camera. The one before gets a new one afterwards.
 */
export function useHoldsCamera(isActive: boolean): boolean {
  const [view] = useState(() => Symbol('camera'));
  useLayoutEffect(() => () => change(without(view)), [view]);
  useLayoutEffect(() => {
    if (isActive || !views.includes(view)) change([...without(view), view]);
  }, [isActive, view]);
  return useSyncExternalStore(listen, () => views.at(-1) === view);
}
