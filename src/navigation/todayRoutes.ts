import type { NowRoutes } from '@/navigation/core/routes';
import { NowRootContainer } from '@/screens/(tabs)/today/NowRootContainer';

import { commonRoutes } from './commonRoutes';
import type { RouteList } from './RouteList';

export const todayRoutes: RouteList<NowRoutes> = [
  { name: 'NowRoot', getComponent: () => NowRootContainer, options: { headerShown: false } },
  ...commonRoutes,
];
