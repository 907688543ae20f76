import { useEffect, useState } from 'react';

import { getMostRecentGlucoseByTimestamp } from '@/data/glucose/glucoseQueries';
import { getGlucoseFromHealthApp, hasRequestedGlucosePermissions } from '@/data/health/readers/GlucoseReader';
import { useHealth } from '@/data/health/useHealth';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useAppWasForegrounded } from '@/lib/hooks/useAppState';

type Connection = 'checking' | 'connected' | 'empty';

/** The time of a reading that counts as recent. */
const RECENT_MS = 12 * HOUR_MS;

/** New readings, or recent ones that the app has imported already, as long as it may read them. */
async function hasGlucose(): Promise<boolean> {
  if (!(await hasRequestedGlucosePermissions())) return false;
  if ((await getGlucoseFromHealthApp()).length) return true;
  const newest = await getMostRecentGlucoseByTimestamp();
  return newest !== null && newest.timestamp > Date.now() - RECENT_MS;
}

/** Whether glucose comes from the health store. Once it has, it counts as coming for as long as it may be read. */
export function useIsConnectedToDeviceHealthGlucose(): Connection {
  const isAllowed = useHealth(({ healthPermissionsGiven }) => healthPermissionsGiven);
  const cameBack = useAppWasForegrounded();
  const [connection, setConnection] = useState<Connection>('checking');
  const isFound = connection === 'connected';
  useEffect(() => {
    if (!isAllowed) return setConnection('empty');
    let isWanted = true;
    if (!isFound) setConnection('checking');
    const tell = (isThere: boolean) => isWanted && setConnection(isThere ? 'connected' : 'empty');
    (isFound ? hasRequestedGlucosePermissions() : hasGlucose()).then(tell, () => tell(false));
    return () => void (isWanted = false);
  }, [cameBack, isAllowed, isFound]);
  return connection;
}
