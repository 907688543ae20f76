/*
 * Draws a row of dots, one for each step, and colors the active one. The index counts from zero:
 * with 3 steps and index 1 the middle dot is lit, and an index outside the range lights none.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** How far the member has come. */
export function StepDots({ activeIndex, totalSteps }: { activeIndex: number; totalSteps: number }) {
  const styles = createStyles(useTheme());
  // Hidden from screen readers, as the dots carry no text.
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.dots}>
      {Array.from({ length: totalSteps }, (_, index) => (
        <View key={index} style={[styles.dot, index === activeIndex && styles.active]} />
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  dots: { flexDirection: 'row', gap: 6, justifyContent: 'center' },
  dot: { backgroundColor: colors.glassDivider, borderRadius: 2, height: 4, width: 4 },
  active: { backgroundColor: colors.text.interactive },
}));
