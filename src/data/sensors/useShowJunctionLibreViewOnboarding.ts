/*
 * Keeps the sheet's open state and its mode in two persisted values, and derives what the caller
 * sees from them. The three returned callbacks share one writer, which sets both values each time.
 */
import { useCallback } from 'react';

import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

/** Whether the sheet for the member's Libre account is open, and for what. It stays so over a restart. */
export function useShowJunctionLibreViewOnboarding() {
  // The flag is the opposite of `visible`, so starting from true keeps the sheet closed.
  const [wasDisplayed, setWasDisplayed] = usePersistedBoolean(
    '@junctionLibreViewOnboardingWasDisplayed',
    true,
  );
  const [storedMode, setMode] = usePersistedString('@junctionLibreViewModalMode', 'connect');
  const show = useCallback(
    (mode: 'connect' | 'disconnect', isOpen: boolean) => {
      // Closing writes the mode too, so a closed disconnect sheet goes back to 'connect'.
      setMode(mode);
      setWasDisplayed(!isOpen);
    },
    [setMode, setWasDisplayed],
  );
  return {
    visible: !wasDisplayed,
    mode: storedMode === 'disconnect' ? ('disconnect' as const) : ('connect' as const),
    closeOnboarding: useCallback(() => show('connect', false), [show]),
    openOnboarding: useCallback(() => show('connect', true), [show]),
    openDisconnect: useCallback(() => show('disconnect', true), [show]),
  };
}
