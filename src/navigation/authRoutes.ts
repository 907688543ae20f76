import type { AuthRoutes } from '@/navigation/core/routes';
import { SignInScreen } from '@/screens/auth/SignInScreen';
import { WelcomeScreen } from '@/screens/auth/WelcomeScreen';

import type { RouteList } from './RouteList';

/** The screens of a visitor. */
export const authRoutes: RouteList<AuthRoutes> = [
  { name: 'Welcome', getComponent: () => WelcomeScreen, options: { headerShown: false } },
  { name: 'SignIn', getComponent: () => SignInScreen },
];
