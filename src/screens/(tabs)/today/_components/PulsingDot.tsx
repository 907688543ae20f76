/*
 * Draws a round dot in the theme's negative text colour that pulses at the top right of its parent
 * and lets touches pass to the control beneath.
 */
import Animated from 'react-native-reanimated';

import { usePulse } from '@/design-system/layout/usePulse';
import { useTheme } from '@/design-system/theme/useTheme';

const SIZE = 10;
/**
 * The scale at the widest point: a dot of 10 grows to 13.
 */
const LARGEST = 1.3;
const HALF_PULSE_MS = 800;

/** Tells from a control's corner that there is something new behind it. */
export function PulsingDot() {
  const { negative } = useTheme().colors.text;
  const pulse = usePulse({ transform: [{ scale: 1 }] }, { transform: [{ scale: LARGEST }] }, HALF_PULSE_MS);
  return (
    <Animated.View
      pointerEvents="none"
      style={[
        {
          backgroundColor: negative,
          borderRadius: SIZE / 2,
          height: SIZE,
          position: 'absolute',
          right: 2,
          top: 2,
          width: SIZE,
        },
        pulse,
      ]}
    />
  );
}
