/*
 * Writes habits as centred lines of small text, up to three in a line, each with a coloured label
 * followed by its formatted figures. The items keep the order in which they come.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { formatHabitPreview, type HabitPreview, MACRO_HABITS } from './habitPreview';

const PER_ROW = 3;

interface CompactHabitPreviewViewProps {
  /**
   * Each metric may occur only once, since it is the key of its text and, for the first of a line,
   * of the whole line.
   */
  items: readonly HabitPreview[];
  style?: StyleProp<ViewStyle>;
}

/** The habits as short texts, for little room. */
export function CompactHabitPreviewView({ items, style }: CompactHabitPreviewViewProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Returns nothing rather than an empty view, so that the margins of a passed style take no room
  // either.
  if (!items.length) return null;
  // Seven items give Math.ceil(7 / 3) = 3 rows of 3, 3 and 1; slice stops at the end of the list,
  // so the last row needs no special case. The bullet depends on the index within a row, and so no
  // line begins with one.
  const rows = Array.from({ length: Math.ceil(items.length / PER_ROW) }, (_, row) =>
    items.slice(row * PER_ROW, (row + 1) * PER_ROW),
  );
  return (
    <View style={[styles.rows, style]}>
      {rows.map((row) => (
        <Caption1 color="secondary" key={row[0]?.metric} style={styles.row}>
          {row.map((item, index) => (
            <Caption1 color="secondary" key={item.metric}>
              {index > 0 && <Caption1 color="tertiary">{'  •  '}</Caption1>}
              <Caption1 color={getHabitMetricPrimaryColor(item.metric, theme)} fontWeight="500">
                {MACRO_HABITS[item.metric].label}
              </Caption1>{' '}
              {formatHabitPreview(item)}
            </Caption1>
          ))}
        </Caption1>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  rows: { gap: spacing.xxs },
  row: { textAlign: 'center' },
}));
