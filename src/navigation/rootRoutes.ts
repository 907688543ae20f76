import { setRootRoutes } from '@/navigation/core/hasRoute';
import type { RootRoutes } from '@/navigation/core/routes';
import { PlainSignIn } from '@/screens/auth/PlainSignIn';

import { MainTabNavigator } from './MainTabNavigator';
import type { RouteList } from './RouteList';

/** What a member can open who is signed in. The tabs come first. */
export const rootRoutes: RouteList<RootRoutes> = [
  { name: 'MainTabs', getComponent: () => MainTabNavigator, options: { headerShown: false } },
];
setRootRoutes(rootRoutes);

export const signedOutRoutes: RouteList<RootRoutes> = [
  { name: 'Auth', getComponent: () => PlainSignIn, options: { headerShown: false } },
];
