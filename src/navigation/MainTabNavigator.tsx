/*
 * Lays out the tabs under their shared providers, starting at `NowTab`. The navigator gets its bar
 * and the wrapper of its screens as functions from here, while the tabs themselves come from
 * `useTabScreens`.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FLOATING_TAB_BAR_BOTTOM_INSET } from '@/navigation/core/floatingTabBar';
import { frontListeners } from '@/navigation/core/frontListeners';

import { Tab } from './Tab';
import { BehindLoggingMenu } from './tabBar/BehindLoggingMenu';
import { BottomTabBar } from './tabBar/BottomTabBar';
import { TabEffects } from './TabEffects';
import { TabProviders } from './TabProviders';
import { useTabScreens } from './useTabScreens';

/**
 * Both render functions stand outside the component, so that they stay the same from one render to
 * the next.
 */
const renderTabBar = (props: BottomTabBarProps) => <BottomTabBar {...props} />;
const renderScreen = ({ children }: { children: ReactElement }) => (
  <BehindLoggingMenu style={styles.screen}>{children}</BehindLoggingMenu>
);

/** The signed-in member's home. */
export function MainTabNavigator() {
  // A bottom inset smaller than the constant gives a negative difference, which `Math.max` turns
  // into a padding of 0. A larger one leaves just the part that the bar's own distance does not
  // cover.
  const { bottom } = useSafeAreaInsets();
  return (
    // The bar keeps its distance from the screen's edge, and stands above a phone's row of buttons.
    <View style={[styles.screen, { paddingBottom: Math.max(0, bottom - FLOATING_TAB_BAR_BOTTOM_INSET) }]}>
      <TabEffects />
      <TabProviders>
        <Tab.Navigator
          initialRouteName="NowTab"
          screenLayout={renderScreen}
          screenListeners={frontListeners}
          screenOptions={{ headerShown: false }}
          tabBar={renderTabBar}>
          {useTabScreens(Tab)}
        </Tab.Navigator>
      </TabProviders>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
