import { StyleSheet, View } from 'react-native';
import { Polyline, Svg } from 'react-native-svg';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';

const HEIGHT = 8;
const STRIPES = 41;
const STRIPE_DISTANCE = 24;

/** One line that goes down and up again, so that it crosses the strip in slanting stripes. */
const stripePoints = Array.from({ length: STRIPES }, (_, index) => {
  const x = index * STRIPE_DISTANCE - 5;
  return `${x},-5 ${x + 20},15 ${x + 32},15 ${x + 12},-5`;
}).join(' ');

interface LegendProps {
  legendColor: string;
  /** Where two lines of a chart have the same colour, the second is dashed. */
  legendColorDashed?: boolean;
}

/** Tells which line of a chart belongs to the card below. */
export function Legend({ legendColor, legendColorDashed = false }: LegendProps) {
  const { black } = useTheme().colors;
  return (
    <View style={[styles.strip, { backgroundColor: legendColor }]}>
      {legendColorDashed && (
        <Svg height={HEIGHT} style={styles.stripes} width="100%">
          <Polyline fill="none" points={stripePoints} stroke={black + HexOpacity.percent20} strokeWidth={4} />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { height: HEIGHT, overflow: 'hidden', width: '100%' },
  stripes: { left: 0, position: 'absolute', top: 0 },
});
