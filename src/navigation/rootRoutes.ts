import { setKnownRoutes } from '@/navigation/core/hasRoute';
import type { RootRoutes } from '@/navigation/core/routes';
import { WebScreen } from '@/screens/web/WebScreen';

import { AuthStackNavigator } from './AuthStackNavigator';
import { MainTabNavigator } from './MainTabNavigator';
import type { RouteList } from './RouteList';
import { todayRoutes } from './todayRoutes';

/** Terms, help and feedback open from everywhere. */
const webRoute: RouteList<Pick<RootRoutes, 'WebModal'>> = [
  { name: 'WebModal', getComponent: () => WebScreen },
];

/** What a member can open who is signed in. The tabs come first. */
export const rootRoutes: RouteList<RootRoutes> = [
  { name: 'MainTabs', getComponent: () => MainTabNavigator, options: { headerShown: false } },
  ...webRoute,
  { name: 'LoggingWithMacrosWebModal', getComponent: () => WebScreen },
];
setKnownRoutes(rootRoutes, todayRoutes);

export const signedOutRoutes: RouteList<RootRoutes> = [
  { name: 'Auth', getComponent: () => AuthStackNavigator, options: { headerShown: false } },
  ...webRoute,
];
