import { useEffect, useRef } from 'react';

const NOTHING = Symbol('no value yet');

/** True in the first render and in each whose value differs from the one before. */
export function useHasChanged(value: unknown): boolean {
  const previous = useRef<unknown>(NOTHING);
  const hasChanged = !Object.is(previous.current, value);
  useEffect(() => {
    previous.current = value;
  });
  return hasChanged;
}
