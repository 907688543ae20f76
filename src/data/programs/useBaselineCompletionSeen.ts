import { useUserValue } from '@/data/user/useUserValue';

interface BaselineCompletionSeen {
  /** When the member first saw the baseline complete. */
  seenTimestamp?: number;
}
const NOT_SEEN: BaselineCompletionSeen = {};

export const useBaselineCompletionSeen = () => useUserValue('baseline_completion_seen', NOT_SEEN);
