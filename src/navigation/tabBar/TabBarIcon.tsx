/*
 * Shows a tab's icon as two stacked drawings that cross-fade with the selection value, so the icon
 * can follow a moving mark without a React render. Tabs whose config has no icons draw nothing.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';

import type { TabConfig } from './tabConfigs';

interface TabBarIconProps {
  tabConfig: TabConfig;
  /** From 0 to 1: how much of the selection's mark lies behind the icon. */
  selection: SharedValue<number>;
}

export function TabBarIcon({ tabConfig, selection }: TabBarIconProps) {
  const { text } = useTheme().colors;
  // The two opacities add up to 1: a selection of 0.3 shows the selected drawing at 0.3 and the
  // other at 0.7.
  const selected = useAnimatedStyle(() => ({ opacity: selection.get() }));
  const unselected = useAnimatedStyle(() => ({ opacity: 1 - selection.get() }));
  if (!tabConfig.icons) return null;
  const [Selected, Unselected] = tabConfig.icons;
  // The unselected drawing stays in the layout and gives the view its size; the selected one is
  // stretched over it.
  return (
    <View>
      <Animated.View style={unselected}>
        <Unselected fill={text.tertiary} />
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, selected]}>
        <Selected fill={text.interactive} />
      </Animated.View>
    </View>
  );
}
