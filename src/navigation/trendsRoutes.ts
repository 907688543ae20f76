import type { TrendsRoutes } from '@/navigation/core/routes';

import { commonRoutes } from './commonRoutes';
import type { RouteList } from './RouteList';

/** The screens of My Data. The tab shows once "TrendsHome" is among them. */
export const trendsRoutes: RouteList<TrendsRoutes> = [...commonRoutes];
