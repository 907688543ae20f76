import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';

import { type DayMetricRecord, formatTick } from './dayReviewMetrics';
import { GrowingBar } from './GrowingBar';

/** A day without a value keeps a trace of a bar. */
const TRACE = 0.02;

/** A bar for each day, the day itself last. */
export function DayMetricChart({ history, name }: Pick<DayMetricRecord, 'history' | 'name'>) {
  const styles = createStyles(useTheme());
  const highest = Math.max(...history.map(({ value }) => value ?? 0));
  return (
    <View
      accessibilityElementsHidden
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={styles.chart}>
      <View style={styles.ticks}>
        <Caption2 allowFontScaling={false} color="tertiary">
          {formatTick(name, highest)}
        </Caption2>
      </View>
      {history.map(({ date, value }, index) => (
        <View key={date} style={styles.day}>
          <View style={styles.column}>
            <GrowingBar
              share={Math.max(TRACE, (value ?? 0) / highest)}
              style={[styles.bar, index === history.length - 1 && styles.reviewedDay]}
            />
          </View>
          <Caption2 allowFontScaling={false} color="tertiary" numberOfLines={1} style={styles.label}>
            {formatDate(parseDate(date), 'M/d')}
          </Caption2>
        </View>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  chart: { flex: 1, flexDirection: 'row', gap: spacing.s, marginTop: spacing.s },
  ticks: { minWidth: 28 },
  day: { flex: 1 },
  column: { flex: 1, justifyContent: 'flex-end' },
  bar: {
    backgroundColor: colors.text.secondary + HexOpacity.percent40,
    borderTopLeftRadius: 6,
    borderTopRightRadius: 6,
  },
  reviewedDay: { backgroundColor: colors.text.interactive },
  label: { marginHorizontal: -spacing.xs, textAlign: 'center' },
}));
