import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Defs, RadialGradient, Rect, Stop, Svg } from 'react-native-svg';

import { useIsAppDrawn } from '@/lib/hooks/useIsAppDrawn';

const TEAL = ['#33AA95', 'rgba(51, 170, 149, 0)'] as const;
const GLOW = '#48BEA9';
const GLOW_ID = 'glassmorphicRadial';

/** The light behind the glass of a card: teal from the lower left, and a glow at the right. It fills what it lies in. */
export const GlassmorphicBackground = () => useIsAppDrawn() && <Light />;

const Light = () => (
  <View aria-hidden pointerEvents="none" style={StyleSheet.absoluteFill}>
    <LinearGradient colors={TEAL} end={{ x: 0.25, y: 0 }} start={{ x: 0, y: 1.25 }} style={styles.teal} />
    <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
      <Defs>
        <RadialGradient cx="75%" cy="50%" id={GLOW_ID} r="50%">
          <Stop offset="0" stopColor={GLOW} stopOpacity={0.175} />
          <Stop offset="1" stopColor={GLOW} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect fill={`url(#${GLOW_ID})`} height="100%" width="100%" />
    </Svg>
  </View>
);

const styles = StyleSheet.create({ teal: { ...StyleSheet.absoluteFill, opacity: 0.125 } });
