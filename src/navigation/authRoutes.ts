import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { palette } from '@/design-system/theme/palette';
import type { AuthRoutes } from '@/navigation/core/routes';
import {
  LearnMoreScreen1,
  LearnMoreScreen2,
  LearnMoreScreen3,
  LearnMoreScreen4,
  LearnMoreScreen5,
} from '@/screens/auth/learn-more/LearnMoreScreens';
import { SignInScreen } from '@/screens/auth/SignInScreen';
import { WelcomeScreen } from '@/screens/auth/WelcomeScreen';
import { LearnContent } from '@/screens/learn-content/LearnContent';

import type { Screens } from './Screens';

/** Over a picture, which is dark in both themes. */
const overPicture = { ...transparentHeaderOptions, headerTintColor: palette.gray[0], title: '' };

/** The screens of a visitor. */
export const authRoutes: Screens<AuthRoutes> = {
  Welcome: { getComponent: () => WelcomeScreen, options: { headerShown: false } },
  LearnMore1: { getComponent: () => LearnMoreScreen1, options: overPicture },
  LearnMore2: { getComponent: () => LearnMoreScreen2, options: overPicture },
  LearnMore3: { getComponent: () => LearnMoreScreen3, options: overPicture },
  LearnMore4: { getComponent: () => LearnMoreScreen4, options: overPicture },
  LearnMore5: { getComponent: () => LearnMoreScreen5, options: overPicture },
  SignIn: { getComponent: () => SignInScreen },
  LearnContent: { getComponent: () => LearnContent },
};
