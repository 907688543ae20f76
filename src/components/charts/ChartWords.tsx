import { StyleSheet, View } from 'react-native';

/** Tells a screen reader what the drawing in the view around it shows. */
export const ChartWords = ({ description }: { description?: string }) =>
  description ? (
    <View accessibilityLabel={description} accessibilityRole="image" accessible style={styles.words} />
  ) : null;

const styles = StyleSheet.create({ words: { ...StyleSheet.absoluteFill, pointerEvents: 'none' } });
