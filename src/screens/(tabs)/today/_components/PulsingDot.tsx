import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { usePulse } from '@/design-system/layout/usePulse';
import { useTheme } from '@/design-system/theme/useTheme';

const SIZE = 10;
const LARGEST = 1.3;
const HALF_PULSE_MS = 800;

/** Tells from a control's corner that there is something new behind it. */
export function PulsingDot() {
  const { negative } = useTheme().colors.text;
  const scale = usePulse(1, LARGEST, HALF_PULSE_MS);
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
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
