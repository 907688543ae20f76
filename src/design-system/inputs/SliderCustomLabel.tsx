/*
 * Shows up to two value bubbles above a slider, one for each marker. Each LabelBase keeps its own
 * shared value between 0 and 1, which drives both opacity and scale: holding the marker runs it to
 * 1, letting go runs it back after a pause. The bubbles are absolute, so they take no room in the
 * layout.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { UnsizedText } from '@/design-system/typography/older/UnsizedText';

const BUBBLE = 25;
const POINTER = 11.75;
/**
 * Counted from the release. Holding the marker again within this time replaces the waiting
 * animation, so the bubble stays.
 */
const STAYS_MS = 2000;
const MOTION = { duration: 200 };

interface SliderCustomLabelProps {
  leftDiff?: number;
  oneMarkerValue?: number;
  twoMarkerValue?: number;
  oneMarkerLeftPosition?: number;
  twoMarkerLeftPosition?: number;
  oneMarkerPressed: boolean;
  twoMarkerPressed: boolean;
}

/** The values of a range slider's markers, in bubbles that grow out of them while they are held. */
export const SliderCustomLabel = (props: SliderCustomLabelProps) => (
  <View pointerEvents="none" style={styles.parentView}>
    <LabelBase
      isHeld={props.oneMarkerPressed}
      position={props.oneMarkerLeftPosition}
      value={props.oneMarkerValue}
    />
    <LabelBase
      isHeld={props.twoMarkerPressed}
      position={props.twoMarkerLeftPosition}
      value={props.twoMarkerValue}
    />
  </View>
);

function LabelBase({ isHeld, position, value }: { isHeld: boolean; position?: number; value?: number }) {
  const bubble = createBubbleStyles(useTheme());
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(isHeld ? withTiming(1, MOTION) : withDelay(STAYS_MS, withTiming(0, MOTION)));
  }, [isHeld, shown]);
  // Read from the right: lift by 18.75, scale, then drop by 25. The point 25 below the bubble's
  // own centre therefore stays still while the bubble grows out of it. Fully shown, the bubble
  // ends 25 - 18.75 = 6.25 below its laid-out place.
  const motion = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: BUBBLE }, { scale: 0.1 + 0.9 * shown.value }, { translateY: -0.75 * BUBBLE }],
  }));
  // Must stay below the hooks, which have to run on every render. A position or value of 0 is
  // finite and still draws; undefined and NaN do not. At position 60 the left edge is 60 - 12.5 =
  // 47.5.
  if (!Number.isFinite(position) || !Number.isFinite(value)) return null;
  return (
    <Animated.View style={[bubble.sliderLabel, { left: Number(position) - BUBBLE / 2 }, motion]}>
      <View style={bubble.pointer} />
      <UnsizedText style={bubble.sliderLabelText}>{value}</UnsizedText>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ parentView: { position: 'relative' } });

const createBubbleStyles = stylesFromTheme(({ colors, dark }) => ({
  sliderLabel: {
    alignItems: 'center',
    backgroundColor: colors.text.interactive,
    borderRadius: BUBBLE / 2,
    bottom: '100%',
    height: BUBBLE,
    justifyContent: 'center',
    position: 'absolute',
    width: BUBBLE,
  },
  sliderLabelText: {
    borderColor: colors.text.interactive,
    borderRadius: BUBBLE / 2,
    borderWidth: 2,
    color: dark ? colors.black : colors.white,
    flex: 1,
    fontSize: 16,
    textAlign: 'center',
  },
  pointer: {
    backgroundColor: colors.text.interactive,
    bottom: -POINTER / 4,
    height: POINTER,
    left: (BUBBLE - POINTER) / 2,
    position: 'absolute',
    transform: [{ rotate: '45deg' }],
    width: POINTER,
  },
}));
