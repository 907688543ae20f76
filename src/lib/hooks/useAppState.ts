import { useEffect, useState } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

function useHeldAppState(next: (held: boolean, state: AppStateStatus, last: AppStateStatus) => boolean) {
  const [held, setHeld] = useState(false);
  useEffect(() => {
    let last = AppState.currentState;
    const subscription = AppState.addEventListener('change', (state) => {
      const before = last;
      last = state;
      setHeld((value) => next(value, state, before));
    });
    return () => subscription.remove();
  }, [next]);
  return held;
}

const cameBack = (_: boolean, state: AppStateStatus, last: AppStateStatus) =>
  state === 'active' && last !== 'active';
const isAway = (held: boolean, state: AppStateStatus) =>
  state === 'background' || (held && state !== 'active');

/** Turns true at each return to the app, and false when the member leaves it. */
export const useAppWasForegrounded = (): boolean => useHeldAppState(cameBack);

/** Turns true when the app moves to the background, and false at the return. */
export const useAppWasBackgrounded = (): boolean => useHeldAppState(isAway);
