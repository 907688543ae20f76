import type { MoreRoutes } from '@/navigation/core/routes';
import { PlainMore } from '@/screens/(tabs)/more/PlainMore';

import type { RouteList } from './RouteList';

export const moreRoutes: RouteList<MoreRoutes> = [
  {
    name: 'MoreHome',
    getComponent: () => PlainMore,
    options: { headerShown: false, contentStyle: { backgroundColor: 'transparent' } },
  },
];
