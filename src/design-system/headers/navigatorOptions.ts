import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

import { APP_FONT_FAMILY } from '@/constants/app';
import type { Theme } from '@/design-system/theme/Theme';
import { headerSpace } from '@/platform/headerSpace';

/** What every stack of the app starts from. Make it once for a theme. */
export const createDefaultStackScreenOptions = ({ colors }: Theme): NativeStackNavigationOptions => ({
  ...headerSpace,
  orientation: 'portrait',
  headerShadowVisible: false,
  headerTitleAlign: 'center',
  headerBackButtonMenuEnabled: false,
  headerBackTitle: '',
  headerBackButtonDisplayMode: 'minimal',
  headerStyle: { backgroundColor: colors.background.primary },
  headerTintColor: colors.text.primary,
  headerTitleStyle: {
    fontWeight: '600',
    fontSize: 17,
    fontFamily: APP_FONT_FAMILY,
    color: colors.text.primary,
  },
  contentStyle: { backgroundColor: colors.background.primary },
});

export const hiddenStackHeaderOptions = { headerShown: false } satisfies NativeStackNavigationOptions;

/** The content begins at the top of the screen, under the header. */
export const transparentHeaderOptions = {
  headerTransparent: true,
  headerStyle: { backgroundColor: 'transparent' },
} satisfies NativeStackNavigationOptions;

/** A tab that is not eager is mounted on its first visit. */
export const optionsForScreen = (
  label: string | undefined,
  eager: boolean,
  testID?: string | null,
): BottomTabNavigationOptions => ({
  tabBarLabel: label ?? '',
  lazy: !eager,
  ...(testID && { tabBarButtonTestID: testID }),
});
