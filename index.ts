import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';

import { HeadlessCheck } from '@/app/HeadlessCheck';
import { resetDatabaseSyncStatus } from '@/data/dbConfig/syncDatabase';

registerRootComponent(HeadlessCheck);
void resetDatabaseSyncStatus();
