/*
 * Draws one tab's icon and label and colours both by how far the selection's mark covers the tab's
 * slot. The position arrives as a shared value, from which one derived share feeds icon and label
 * alike, so they change together and without a render.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';
import { AnimatedTextView } from '@/design-system/typography/AnimatedTextView';
import { createTypographyStyles } from '@/design-system/typography/createTypographyStyles';

import { getShareOfSlot, type Slots } from './slots';
import { TabBarIcon } from './TabBarIcon';
import type { TabConfig } from './tabConfigs';

interface BottomTabBarItemProps {
  label: string;
  tabConfig: TabConfig;
  slot: number;
  slots: Slots;
  /**
   * The object stays the same while its number changes, so memo still skips renders as the mark
   * moves.
   */
  indicatorX: SharedValue<number>;
}

/** A tab's icon and label. They light up as the selection's mark comes, also under a dragging finger. */
export const BottomTabBarItem = memo(function BottomTabBarItem({
  label,
  tabConfig,
  slot,
  slots,
  indicatorX,
}: BottomTabBarItemProps) {
  const theme = useTheme();
  const { interactive, tertiary } = theme.colors.text;
  const selection = useDerivedValue(() => getShareOfSlot(slot, indicatorX.get(), slots));
  // A share of 0 gives the tertiary colour, 1 the interactive one, and 0.5 the blend halfway.
  const labelColor = useAnimatedStyle(() => ({
    color: interpolateColor(selection.get(), [0, 1], [tertiary, interactive]),
  }));
  return (
    <View style={styles.item}>
      <TabBarIcon selection={selection} tabConfig={tabConfig} />
      <AnimatedTextView
        allowFontScaling={false}
        style={[createTypographyStyles(theme).caption2Strong, labelColor]}>
        {label}
      </AnimatedTextView>
    </View>
  );
});

const styles = StyleSheet.create({ item: { alignItems: 'center', gap: 4 } });
