import type { NowRoutes } from '@/navigation/core/routes';
import { NowRootContainer } from '@/screens/(tabs)/today/NowRootContainer';
import { DailyFoodLogsScreen } from '@/screens/daily-food-logs/DailyFoodLogsScreen';
import { IgnoreGlucose } from '@/screens/ignoreGlucose/IgnoreGlucose';

import { commonRoutes } from './commonRoutes';
import type { RouteList } from './RouteList';

export const todayRoutes: RouteList<NowRoutes> = [
  { name: 'NowRoot', getComponent: () => NowRootContainer, options: { headerShown: false } },
  { name: 'DailyFoodLogs', getComponent: () => DailyFoodLogsScreen },
  { name: 'IgnoreGlucose', getComponent: () => IgnoreGlucose },
  ...commonRoutes,
];
