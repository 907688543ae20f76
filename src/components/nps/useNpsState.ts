import { useUserValue } from '@/data/user/useUserValue';

/** What the member was asked, and has answered. Times are in epoch milliseconds. */
export interface NpsState {
  shownAt?: number;
  submittedAt?: number;
  /** From 0 to 10. */
  score?: number;
}
const NEVER_ASKED: NpsState = {};

export const useNpsState = () => useUserValue('nps_state', NEVER_ASKED);
