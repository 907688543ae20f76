/*
 * Shows a slider that reports in two ways. While the finger moves, each whole step goes to the
 * shared score and to local state, which tints the track and thumb. The final value goes to
 * onRelease once the finger lifts, so the costlier reaction of the parent happens once per drag.
 */
import Slider from '@react-native-community/slider';
import { useState } from 'react';
import { View } from 'react-native';
import { interpolateColor, type SharedValue } from 'react-native-reanimated';

import { Layout } from '@/constants/Layout';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import {
  BASE_SCORE,
  SCORE_COLORS,
  SCORE_STOPS,
  SLIDER_MAX_VALUE,
  SLIDER_MIN_VALUE,
} from '../_utils/stabilityScore';

interface StabilitySliderProps {
  score: SharedValue<number>;
  onRelease: (stability: number) => void;
}

/** Sets the stability. The score follows the finger, the line what was let go. */
export function StabilitySlider({ score, onRelease }: StabilitySliderProps) {
  const styles = createStyles(useTheme());
  // Kept for the tint alone. The slider's own value prop stays at BASE_SCORE, so renders during a
  // drag do not feed positions back to it.
  const [value, setValue] = useState(BASE_SCORE);
  // A value of 70 lies halfway between the stops 60 and 80 and mixes the first two colours.
  const color = String(interpolateColor(value, SCORE_STOPS, SCORE_COLORS));
  return (
    <View style={styles.block}>
      <Subhead color="tertiary">Glucose Stability</Subhead>
      <Slider
        accessibilityLabel="Glucose Stability"
        maximumTrackTintColor={styles.rest.color}
        maximumValue={SLIDER_MAX_VALUE}
        minimumTrackTintColor={color}
        minimumValue={SLIDER_MIN_VALUE}
        onSlidingComplete={onRelease}
        onValueChange={(next) => {
          setValue(next);
          score.set(next);
        }}
        step={1}
        style={styles.slider}
        thumbTintColor={color}
        value={BASE_SCORE}
      />
    </View>
  );
}

const gap = Layout.isSmallDeviceHeight ? 10 : 30;

/**
 * The entry rest is not applied as a style; its colour is read for the track beyond the thumb.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  block: { alignItems: 'center', gap, marginTop: gap },
  slider: { height: 40, width: '80%' },
  rest: { color: colors.overlay },
}));
