import { notifyManager } from '@tanstack/react-query';
import { preventAutoHideAsync } from 'expo-splash-screen';
import { LogBox } from 'react-native';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';

import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import { startMonitoring } from '@/lib/instrumentation/startMonitoring';
import { lockUpright } from '@/platform/orientation';

performanceMark(PERFORMANCE_MARK.START);
startMonitoring();
// Whoever shows the first screen hides it.
void preventAutoHideAsync();
LogBox.ignoreLogs([
  '[readHealthDataFromHealthApp] Promise for height failed with reason: Error: No height data found',
  '[readHealthDataFromHealthApp] Promise for weight failed with reason: Error: No weight data found',
  'Cache data may be lost',
]);
configureReanimatedLogger({ level: ReanimatedLogLevel.warn, strict: false });
void lockUpright();
// The button of a write is disabled before the next press, not some time after it.
notifyManager.setScheduler(queueMicrotask);
