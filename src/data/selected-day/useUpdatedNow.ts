import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { createPhoneStore } from '@/lib/memberStore';

/** Epoch milliseconds. */
const useNow = createPhoneStore(() => ({ now: Date.now() }));

export const setNow = (now: number): void => useNow.setState({ now });

/**
 * The one moment that all of Today measures against. It moves at each return to the app and when the member
 * pulls down for what is new; no clock drives the screen.
 */
export function useUpdatedNow() {
  const { now } = useNow();
  useDoOnAppForegrounded(() => setNow(Date.now()));
  return { now, setNow };
}
