import type { NowRoutes } from '@/navigation/core/routes';
import { PlainToday } from '@/screens/(tabs)/today/PlainToday';

import { commonRoutes } from './commonRoutes';
import type { RouteList } from './RouteList';

export const todayRoutes: RouteList<NowRoutes> = [
  { name: 'NowRoot', getComponent: () => PlainToday, options: { headerShown: false } },
  ...commonRoutes,
];
