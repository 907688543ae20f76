import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

const COLORS = ['rgba(32, 34, 39, 0)', 'rgba(32, 34, 39, 0.6)'] as const;
const LOCATIONS = [0.52, 1] as const;

/** The shade at the bottom of a chart's content. It stands before the drawing, so that it lies behind it. */
export const ChartBackgroundGradient = memo(function ChartBackgroundGradient() {
  return <LinearGradient colors={COLORS} locations={LOCATIONS} pointerEvents="none" style={styles.shade} />;
});

const styles = StyleSheet.create({
  shade: { bottom: 0, height: 52, left: 0, position: 'absolute', right: 0 },
});
