import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

import { usePulse } from '@/design-system/layout/usePulse';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

const FAINTEST = { opacity: 0.1 };
const STRONGEST = { opacity: 0.95 };
const HALF_PULSE_MS = 600;

interface SkeletonProps {
  /** Milliseconds before it begins to pulse. */
  delay?: number;
  width?: DimensionValue;
  height?: DimensionValue;
  radius?: number;
  backgroundColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands in for what is still loading. */
export function Skeleton({
  delay = 0,
  width = '100%',
  height = '100%',
  radius = 0,
  backgroundColor,
  style,
}: SkeletonProps) {
  const { colors, dark } = useTheme();
  const color = dark ? colors.white + HexOpacity.percent15 : colors.black + HexOpacity.percent10;
  const pulse = usePulse(FAINTEST, STRONGEST, HALF_PULSE_MS);

  return (
    <Animated.View
      accessibilityElementsHidden
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={[
        { backgroundColor: backgroundColor ?? color, borderRadius: radius, height, width },
        FAINTEST,
        pulse,
        { animationDelay: delay },
        style,
      ]}
    />
  );
}
