import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FLOATING_TAB_BAR_BOTTOM_INSET } from '@/navigation/core/floatingTabBar';

import { Tab } from './Tab';
import { BottomTabBar } from './tabBar/BottomTabBar';
import { TabEffects } from './TabEffects';
import { TabProviders } from './TabProviders';
import { useTabScreens } from './useTabScreens';

const renderTabBar = (props: BottomTabBarProps) => <BottomTabBar {...props} />;

/** The signed-in member's home. */
export function MainTabNavigator() {
  const { bottom } = useSafeAreaInsets();
  return (
    // The bar keeps its distance from the screen's edge, and stands above a phone's row of buttons.
    <View style={{ flex: 1, paddingBottom: Math.max(0, bottom - FLOATING_TAB_BAR_BOTTOM_INSET) }}>
      <TabEffects />
      <TabProviders>
        <Tab.Navigator initialRouteName="NowTab" screenOptions={{ headerShown: false }} tabBar={renderTabBar}>
          {useTabScreens(Tab)}
        </Tab.Navigator>
      </TabProviders>
    </View>
  );
}
