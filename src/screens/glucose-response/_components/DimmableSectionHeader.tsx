/*
 * Draws a bold title that fades to an opacity of 0.16 while the caller sets isDimmed, and back to
 * 1 afterwards. It keeps no state of its own.
 */
import type { StyleProp, TextStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { Layout } from '@/constants/Layout';
import { Title3 } from '@/design-system/typography/Title3';

interface DimmableSectionHeaderProps {
  isDimmed: boolean;
  text: string;
  addHorizontalPadding?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The title of a chart. It steps back while a finger is on the chart. */
export function DimmableSectionHeader({
  isDimmed,
  text,
  addHorizontalPadding = false,
  style,
}: DimmableSectionHeaderProps) {
  // The timing starts from the present opacity, so a flag that flips within the 100 ms turns the
  // fade round without a jump.
  const dim = useAnimatedStyle(() => ({ opacity: withTiming(isDimmed ? 0.16 : 1, { duration: 100 }) }));
  const padding = addHorizontalPadding && { paddingHorizontal: Layout.padding.screenHorizontal };
  return (
    <Animated.View style={[dim, padding]}>
      <Title3 fontWeight="bold" style={style}>
        {text}
      </Title3>
    </Animated.View>
  );
}
