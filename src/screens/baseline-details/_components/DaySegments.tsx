/*
 * Draws a row of equally wide segments and presents it to screen readers as a single progress bar,
 * read as "3 of 5" for instance. The numbers decide how many segments are filled; isDone only
 * chooses the colours.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface DaySegmentsProps {
  isDone: boolean;
  /**
   * Expected between 0 and total. Beyond that the segments would simply all be filled, but the
   * spoken value would exceed its maximum.
   */
  progress: number;
  total: number;
}

/** One segment a day; the days that count are filled. */
export function DaySegments({ isDone, progress, total }: DaySegmentsProps) {
  const styles = createStyles(useTheme());
  // With progress 3 and total 5, days 0 to 2 get the first style and days 3 and 4 the second.
  const [filled, empty] = isDone
    ? [styles.doneFilled, styles.doneEmpty]
    : [styles.openFilled, styles.openEmpty];
  return (
    <View
      accessibilityLabel="Days done"
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={total}
      aria-valuemin={0}
      aria-valuenow={progress}
      aria-valuetext={`${progress} of ${total}`}
      style={styles.row}>
      {Array.from({ length: total }, (_, day) => (
        <View key={day} style={[styles.segment, day < progress ? filled : empty]} />
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: { green, purple }, dark }) => ({
  row: { flexDirection: 'row', gap: 4 },
  segment: { borderRadius: 4, borderWidth: 1, flex: 1, height: 16 },
  doneFilled: { backgroundColor: green[300], borderColor: green[300] },
  doneEmpty: { backgroundColor: colors.background.positive, borderColor: green[300] },
  openFilled: { backgroundColor: purple[100], borderColor: purple[100] },
  openEmpty: { backgroundColor: dark ? purple[800] : purple[25], borderColor: purple[100] },
}));
