import type { CommonRoutes } from '@/navigation/core/routes';
import { NotFoundScreen } from '@/screens/not-found/NotFoundScreen';
import { WebScreen } from '@/screens/web/WebScreen';

import type { RouteList } from './RouteList';

/** The screens that Today and My Data both hold. */
export const commonRoutes: RouteList<CommonRoutes> = [
  { name: 'NotFound', getComponent: () => NotFoundScreen },
  { name: 'WebModal', getComponent: () => WebScreen },
];
