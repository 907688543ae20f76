/*
 * Draws a percentage as a bar with the figure beside it, and reports the same figure to screen
 * readers as one progress bar element.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

/** An empty bar still shows a stub. */
const SHORTEST = 2;

export function BaselineProgressBar({
  percentage,
  style,
}: {
  percentage: number;
  style?: StyleProp<ViewStyle>;
}) {
  const styles = createStyles(useTheme());
  // Capped, then rounded: 130 gives 100 and 42.4 gives 42. This figure feeds both the text and the
  // accessibility value, while the stub is applied to the fill's width alone, so 0 reads as 0%
  // beside a bar filled to 2%.
  const shown = Math.round(Math.min(percentage, 100));
  return (
    <View
      accessible
      accessibilityLabel="Baseline progress"
      accessibilityRole="progressbar"
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={shown}
      style={[styles.row, style]}>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${Math.max(shown, SHORTEST)}%` }]} />
      </View>
      <Footnote color="secondary">{shown}%</Footnote>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  track: { backgroundColor: colors.overlay, borderRadius: borderRadii.md, flex: 1, height: 8 },
  fill: { backgroundColor: colors.text.interactive, borderRadius: borderRadii.md, height: 8 },
}));
