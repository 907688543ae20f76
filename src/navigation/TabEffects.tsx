import { useDatabaseSyncOnAppOpenAndForeground } from '@/data/dbConfig/useDatabaseSyncOnAppOpenAndForeground';
import { TimezoneChecker } from '@/data/user/TimezoneChecker';
import { useRegisterAppOpen } from '@/data/user/useRegisterAppOpen';

/** What runs beside the tabs, as long as a member is signed in. */
export function TabEffects() {
  useDatabaseSyncOnAppOpenAndForeground();
  useRegisterAppOpen();
  return <TimezoneChecker />;
}
