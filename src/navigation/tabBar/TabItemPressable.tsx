/*
 * Wraps one tab bar slot in a pressable control and gives it its name, state and unread count for
 * screen readers. The texts come from the route's navigation options. What is seen is left to the
 * children function, which receives the label and the held value for touch feedback.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { Animation } from '@/design-system/press/Animation';
import { Control } from '@/design-system/press/Control';
import { useHeld } from '@/design-system/press/useHeld';
import { useUnreadCountForTab } from '@/navigation/core/useUnreadCounts';

/**
 * The duration stands after the spread, so 70 replaces the one from Highlight.
 */
const FADE = { ...Animation.Highlight, duration: 70 };

interface TabItemPressableProps extends Pick<BottomTabBarProps, 'descriptors'> {
  route: BottomTabBarProps['state']['routes'][number];
  isFocusedTab?: boolean;
  /** Of the place that opens a menu instead of a tab. */
  isExpanded?: boolean;
  onPress: () => void;
  /** Draws the item, which may look different under a finger. */
  children: (item: { label: string; held: SharedValue<number> }) => ReactNode;
}

/** One place in the tab bar. It fills its slot. */
export function TabItemPressable({
  route,
  descriptors,
  isFocusedTab,
  isExpanded,
  onPress,
  children,
}: TabItemPressableProps) {
  const [held, onActiveStateChange] = useHeld(FADE);
  const unread = useUnreadCountForTab(route.name);
  const { title, tabBarAccessibilityLabel, tabBarButtonTestID, tabBarLabel } =
    descriptors[route.key]?.options ?? {};
  // React Navigation also allows a function as tabBarLabel. In that case, or when it is unset, the
  // title is used, and then the route's name.
  const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
  // TabBadge is hidden from screen readers, so the count is given here: 3 unread reads as "3 new",
  // and 0 leaves the value out.
  return (
    <Control
      accessibilityLabel={tabBarAccessibilityLabel ?? label}
      accessibilityState={{ selected: isFocusedTab, expanded: isExpanded }}
      accessibilityValue={unread > 0 ? { text: `${unread} new` } : undefined}
      elementId={tabBarButtonTestID}
      onActiveStateChange={onActiveStateChange}
      onPress={onPress}
      style={styles.slot}>
      <View>{children({ label, held })}</View>
    </Control>
  );
}

const styles = StyleSheet.create({ slot: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
