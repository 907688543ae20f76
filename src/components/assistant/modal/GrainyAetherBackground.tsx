/*
 * Draws a rounded tile in three layers: a gradient from the theme, a repeated pattern of faint
 * white dots whose opacity pulses, and the children on top. The optional coin flip turns only the
 * layer with the children, while gradient and grain stay still. Size, corners and direction come
 * from the props; the dots and the gradient stops are constants.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Circle, Defs, Pattern, Rect, Svg } from 'react-native-svg';

import { usePulse } from '@/design-system/layout/usePulse';
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { useCoinFlipAnimation } from './useCoinFlipAnimation';

/**
 * Side of the repeated square in SVG user units, not a share of the emblem. A larger emblem thus
 * gets more dots rather than bigger ones: a size of 40 holds 5 by 5 tiles.
 */
const TILE = 8;
/** Place, radius and opacity of each dot in the tile. */
const GRAIN = [
  [0.7, 0.9, 0.3, 0.1],
  [2.8, 0.5, 0.4, 0.08],
  [4.9, 1.2, 0.3, 0.12],
  [7.1, 0.6, 0.35, 0.09],
  [1.5, 2.6, 0.35, 0.11],
  [3.6, 2.9, 0.3, 0.08],
  [5.8, 2.4, 0.4, 0.1],
  [7.5, 3.1, 0.3, 0.12],
  [0.5, 4.8, 0.4, 0.09],
  [2.6, 4.5, 0.3, 0.12],
  [4.4, 5.1, 0.35, 0.08],
  [6.5, 4.7, 0.3, 0.11],
  [1.2, 6.9, 0.3, 0.08],
  [3.4, 6.6, 0.4, 0.1],
  [5.5, 7.2, 0.3, 0.12],
  [7.3, 6.8, 0.35, 0.09],
] as const;
/**
 * Pairs with the colours by position, so both lists need the same length, four at present, with
 * the stops in rising order.
 */
const STOPS = [0, 0.25, 0.65, 1] as const;

/**
 * Dark themes take shades from the palette; light themes use fixed greens that do not follow it.
 */
const getColors = oncePerTheme(({ dangerouslyUsePaletteColors: { blue }, dark }) =>
  dark
    ? ([blue[300], blue[600], blue[850], blue[900]] as const)
    : (['#3A9CA1', '#0B7465', '#075C52', '#064C40'] as const),
);

interface GrainyAetherBackgroundProps {
  size: number;
  /**
   * Half the size by default, which makes a circle: a size of 40 gives a radius of 20.
   */
  borderRadius?: number;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /**
   * Both directions start in the upper left corner. Diagonal ends in the lower right one,
   * horizontal in the upper right one.
   */
  gradientDirection?: 'diagonal' | 'horizontal';
  /** Of its own for each one on the screen. */
  patternId?: string;
  enableCoinFlip?: boolean;
  coinFlipDuration?: number;
}

/** The assistant's emblem without its icon: a gradient under a breathing grain. */
export function GrainyAetherBackground({
  size,
  borderRadius = size / 2,
  children,
  style,
  gradientDirection = 'diagonal',
  patternId = 'grainyAetherGrain',
  enableCoinFlip = false,
  coinFlipDuration = 2000,
}: GrainyAetherBackgroundProps) {
  const theme = useTheme();
  // The layer's opacity multiplies that of each dot: one of 0.1 shows at 0.018 when the layer is
  // at 0.18, and at 0.025 when it is at 0.25.
  const pulse = usePulse({ opacity: 0.18 }, { opacity: 0.25 }, 1500);
  const flip = useCoinFlipAnimation({ enabled: enableCoinFlip, duration: coinFlipDuration });
  // The caller's style comes last and can override size and corners. Hidden overflow is what clips
  // the gradient and the grain to the rounded shape.
  return (
    <View style={[{ borderRadius, height: size, overflow: 'hidden', width: size }, style]}>
      <LinearGradient
        colors={getColors(theme)}
        end={{ x: 1, y: gradientDirection === 'diagonal' ? 1 : 0 }}
        locations={STOPS}
        start={{ x: 0, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, pulse]}>
        <Svg height="100%" width="100%">
          <Defs>
            <Pattern height={TILE} id={patternId} patternUnits="userSpaceOnUse" width={TILE}>
              {GRAIN.map(([x, y, radius, opacity]) => (
                <Circle cx={x} cy={y} fill="white" fillOpacity={opacity} key={`${x} ${y}`} r={radius} />
              ))}
            </Pattern>
          </Defs>
          <Rect fill={`url(#${patternId})`} height="100%" width="100%" />
        </Svg>
      </Animated.View>
      <Animated.View style={[StyleSheet.absoluteFill, styles.content, flip.animatedStyle]}>
        {children}
      </Animated.View>
    </View>
  );
}

/**
 * The hidden back face keeps the children from showing mirrored while they are turned away.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', backfaceVisibility: 'hidden', justifyContent: 'center' },
});
