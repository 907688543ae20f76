import { useEffect, useState } from 'react';

import { getMostRecentLogRecordByUpdatedAt } from '@/data/logs/logQueries';
import { useIsPullingZonesAndLogs } from '@/data/zones/useMaybeSyncZonesAndLogs';

/**
 * Whether a phone without any log, as after a sign-in, is still asking for those of the range: until it has an
 * answer, the range only seems to be empty. The bounds are milliseconds.
 */
export function useAreFirstLogsAwaited(from: number, to: number): boolean {
  const isPulling = useIsPullingZonesAndLogs(from, to);
  const [isPhoneEmpty, setIsPhoneEmpty] = useState(false);
  useEffect(() => {
    let isCurrent = true;
    getMostRecentLogRecordByUpdatedAt().then(
      (log) => isCurrent && setIsPhoneEmpty(!log),
      () => {}, // whoever reads the logs themselves reports it
    );
    return () => {
      isCurrent = false;
    };
  }, []);
  return isPulling && isPhoneEmpty;
}
