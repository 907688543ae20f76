import { reloadAppAsync } from 'expo';
import { useEffect, useRef } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { syncDatabaseWithTimeout } from '@/data/dbConfig/syncDatabase';
import { resetAllSyncControlFlags } from '@/data/syncControl/resetAllSyncControlFlags';
import { RegisterTimezone } from '@/data/user/graphql/RegisterTimezone';
import { useMe } from '@/data/user/useMe';
import { useUserValue } from '@/data/user/useUserValue';
import { isClockLeftBehind } from '@/lib/dateHelper/isClockLeftBehind';
import { useAppWasForegrounded } from '@/lib/hooks/useAppState';
import { useTimeout } from '@/lib/hooks/useTimeout';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { runWhenIdle } from '@/lib/runWhenIdle';
import { isAtHome } from '@/navigation/core/isAtHome';
import { getTimeZone } from '@/platform/locale';

const SYNC_AFTER_MS = 3000;

/** Days begin at other moments in another zone, so everything that is sorted by days is loaded anew. */
async function moveTo(timezone: string): Promise<void> {
  await unlessRefused(cacheClient.mutate({ mutation: RegisterTimezone, variables: { timezone } }));
  // The zone is registered, so no later check would make up for a step that is left out here. The
  // member may close the app while the network is slow, so what needs none comes first.
  await resetAllSyncControlFlags().catch((error) => sendErrorReport(error, 'TimezoneChecker'));
  await Promise.allSettled([cacheClient.resetStore()]);
  await queryClient.invalidateQueries();
}

/** Follows the member into another time zone: at the start and at each return to the app. */
export function TimezoneChecker() {
  const isKnown = Boolean(useMe().me);
  const [{ timezone: stored }] = useUserValue<{ timezone?: string }>('current_timezone', {});
  const cameBack = useAppWasForegrounded();
  const syncLater = useTimeout();
  const isMounted = useRef(true);
  /** Perhaps only the answer was lost, and the zone is registered without the rest of the move. */
  const hasFailed = useRef(false);

  const check = () =>
    runWhenIdle(() => {
      // Only a new start sets the clock. Who is busy keeps the old one until a later return.
      if (isClockLeftBehind() && isAtHome()) return void reloadAppAsync();
      const timezone = getTimeZone();
      if (timezone === stored && !hasFailed.current) return;
      hasFailed.current = false;
      const sync = () => void syncDatabaseWithTimeout({ forwardsOnly: false });
      moveTo(timezone).then(
        () => isMounted.current && syncLater.set({ callback: sync, delay: SYNC_AFTER_MS }),
        () => {
          hasFailed.current = true;
          logger.info('[TimezoneChecker] The time zone could not be registered');
        },
      );
    });
  const newest = useRef(check);
  useEffect(() => {
    newest.current = check;
  });
  useEffect(() => {
    isMounted.current = true;
    return () => void (isMounted.current = false);
  }, []);

  useEffect(() => (isKnown ? newest.current() : undefined), [isKnown]);
  useEffect(() => (isKnown && cameBack ? newest.current() : undefined), [cameBack, isKnown, stored]);
  return null;
}
