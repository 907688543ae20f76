/*
 * Registers the root component and starts resetting the sync status without waiting for it; a
 * failure is reported, not left unhandled.
 */
import '@/platform/toSorted';
import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';

import { HeadlessCheck } from '@/app/HeadlessCheck';
import { resetDatabaseSyncStatus } from '@/data/dbConfig/syncDatabase';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

registerRootComponent(HeadlessCheck);
resetDatabaseSyncStatus().catch((error) => sendErrorReport(error, 'resetDatabaseSyncStatus'));
