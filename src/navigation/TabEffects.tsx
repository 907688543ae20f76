import { useDatabaseSyncOnAppOpenAndForeground } from '@/data/dbConfig/useDatabaseSyncOnAppOpenAndForeground';

/** What runs beside the tabs, as long as a member is signed in. */
export function TabEffects() {
  useDatabaseSyncOnAppOpenAndForeground();
  return null;
}
