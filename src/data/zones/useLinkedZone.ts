import { usePullOfTimeline } from '@/data/timeline/usePullOfTimeline';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useZoneById } from './useZoneById';

/** Follows the zone of a screen. One that the phone lacks counts as missing only once the newest days have come. */
export function useLinkedZone(id: string) {
  const { isLoading, value } = useZoneById(id);
  const pull = usePullOfTimeline(useTodaysDateStr());
  return {
    data: value ?? null,
    isPending: !value && (isLoading || pull.isPending),
    isLoadingError: !value && pull.isLoadingError,
    refetch: pull.refetch,
  };
}
