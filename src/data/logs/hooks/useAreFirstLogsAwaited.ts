import { getMostRecentLogRecordByUpdatedAt } from '@/data/logs/logQueries';
import { useIsPullingZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';
import { useAnswer } from '@/lib/hooks/useAnswer';

/**
 * Whether a phone without any log, as after a sign-in, is still asking for those of the range: until it has an
 * answer, the range only seems to be empty. The bounds are milliseconds.
 */
export function useAreFirstLogsAwaited(from: number, to: number): boolean {
  const isPulling = useIsPullingZonesAndLogs(from, to);
  const isPhoneEmpty = useAnswer(getMostRecentLogRecordByUpdatedAt) === null;
  return isPulling && isPhoneEmpty;
}
