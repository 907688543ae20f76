import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Control } from '@/design-system/press/Control';

import { BottomTabBarItem } from './BottomTabBarItem';
import { LoggingBottomTabBarItem } from './LoggingBottomTabBarItem';
import { tabConfigForIndex } from './tabConfigs';

interface TabItemPressableProps extends Pick<BottomTabBarProps, 'descriptors'> {
  route: BottomTabBarProps['state']['routes'][number];
  index: number;
  isFocusedTab: boolean;
  isLoggingTab: boolean;
  onPress: () => void;
}

/** One place in the tab bar. It fills its slot. */
export function TabItemPressable({
  route,
  index,
  descriptors,
  isFocusedTab,
  isLoggingTab,
  onPress,
}: TabItemPressableProps) {
  const [isPressed, setIsPressed] = useState(false);
  const { title, tabBarAccessibilityLabel, tabBarButtonTestID, tabBarLabel } =
    descriptors[route.key]?.options ?? {};
  const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
  return (
    <Control
      accessibilityLabel={tabBarAccessibilityLabel ?? label}
      accessibilityRole="button"
      accessibilityState={{ selected: isFocusedTab }}
      elementId={tabBarButtonTestID}
      onActiveStateChange={setIsPressed}
      onPress={onPress}
      style={styles.slot}>
      {isLoggingTab ? (
        <LoggingBottomTabBarItem pressed={isPressed} />
      ) : (
        <BottomTabBarItem isSelected={isFocusedTab} label={label} tabConfig={tabConfigForIndex(index)} />
      )}
    </Control>
  );
}

const styles = StyleSheet.create({ slot: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
