/*
 * Draws a short text twice in one box: plain underneath, and again on a filled disc that covers
 * the box. Whether the disc is seen depends on the shared `selectedDay`, which the animated style
 * reads for itself. Cells that are given the same shared value therefore change over together when
 * it is set.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { DATE_TEXT_CONTAINER_SIZE } from './dayItemSizes';

interface DayLabelProps {
  day: string;
  text: string;
  selectedDay: SharedValue<string>;
}

/** Names a day, on a filled disc while it is selected. The disc moves without a render. */
export function DayLabel({ day, text, selectedDay }: DayLabelProps) {
  const styles = createStyles(useTheme());
  // The two strings must be in the same date format to match. Opacity jumps between 0 and 1, with
  // no fade.
  const discStyle = useAnimatedStyle(() => ({ opacity: selectedDay.value === day ? 1 : 0 }));
  // Both copies share font, size and line height, so the one on the disc lies exactly over the
  // plain one.
  const label = (color: string) => (
    <Caption1 allowFontScaling={false} color={color} fontSize={12} fontWeight="500" style={styles.text}>
      {text}
    </Caption1>
  );
  return (
    <View style={styles.box}>
      {label('tertiary')}
      <Animated.View style={[StyleSheet.absoluteFill, styles.disc, discStyle]}>
        {label(styles.onDisc.color)}
      </Animated.View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  box: {
    alignItems: 'center',
    height: DATE_TEXT_CONTAINER_SIZE,
    justifyContent: 'center',
    minWidth: DATE_TEXT_CONTAINER_SIZE,
  },
  disc: {
    alignItems: 'center',
    backgroundColor: colors.text.secondary,
    borderRadius: DATE_TEXT_CONTAINER_SIZE,
    justifyContent: 'center',
  },
  text: { lineHeight: DATE_TEXT_CONTAINER_SIZE, textAlign: 'center' },
  onDisc: { color: colors.background.secondary },
}));
