import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Body } from '@/design-system/typography/Body';

interface PickerRowProps {
  text: string;
  index: number;
  /** How far the wheel is turned, in points. */
  offset: SharedValue<number>;
  height: number;
  /** The rows above the middle one. */
  half: number;
  textSize: number;
  allowFontScaling?: boolean;
}

/** One value of a wheel: full size in the middle, smaller and fainter beside it. */
export const PickerRow = memo(function PickerRow({
  text,
  index,
  offset,
  height,
  half,
  textSize,
  allowFontScaling,
}: PickerRowProps) {
  const place = useAnimatedStyle(() => {
    const distance = index * height - offset.value;
    const away = [-height, 0, height];
    return {
      opacity: interpolate(distance, away, [0.5, 1, 0.5], 'clamp'),
      transform: [
        { translateY: distance + half * height },
        { scale: interpolate(distance, away, [0.75, 1, 0.75], 'clamp') },
      ],
    };
  });
  return (
    <Animated.View style={[styles.row, { height }, place]}>
      <Body allowFontScaling={allowFontScaling} fontSize={textSize} fontWeight="400" numberOfLines={1}>
        {text}
      </Body>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: { alignItems: 'center', justifyContent: 'center', left: 0, position: 'absolute', right: 0, top: 0 },
});
