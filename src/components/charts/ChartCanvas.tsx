import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';

interface ChartCanvasProps {
  /** Tells a screen reader what the drawing shows. */
  description?: string;
  children: ReactNode;
}

/** A drawing that fills the view around it. */
export const ChartCanvas = ({ children, description }: ChartCanvasProps) => (
  <>
    {description && (
      <View accessibilityLabel={description} accessibilityRole="image" accessible style={styles.words} />
    )}
    <Svg height="100%" style={StyleSheet.absoluteFill} width="100%">
      {children}
    </Svg>
  </>
);

const styles = StyleSheet.create({ words: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
