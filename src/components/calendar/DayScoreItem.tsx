import { View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { SliderDay } from '@/data/selected-day/SliderDay';
import { getColorsForStabilityMetric } from '@/design-system/theme/getColorsForStabilityMetric';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import {
  DAY_OF_MONTH_ONLY_FORMAT,
  formatDate,
  getTodaysDateFormatted,
  parseDate,
  WEEKDAY_ABBREVIATED_FORMAT,
} from '@/lib/dateHelper/formatDate';

import { DAY_ITEM_SIZE, DAY_ITEM_SIZE_WITH_SPACING } from './dayItemSizes';
import { DayLabel } from './DayLabel';
import { StreakCelebration } from './StreakCelebration';

export interface DayCellProps {
  item: SliderDay;
  selectedDay: SharedValue<string>;
  /** The strip names weekdays, the month counts days and has room for the length of streaks. */
  labelOnTop?: 'weekDay' | 'monthDay';
  /** The ground it stands on: that of a sheet or that of a screen. */
  variant?: 'dark' | 'light';
}

/** A day with its score. Half-bars join the days of a streak. */
export function DayScoreItem({
  item: { day, dayStat, streakType, streakCount },
  selectedDay,
  labelOnTop = 'weekDay',
  variant = 'dark',
}: DayCellProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const score = dayStat?.dayScore ?? null;
  const { color, backgroundColor } = getColorsForStabilityMetric({
    value: score,
    opacity: HexOpacity.percent20,
    theme,
  });
  const isFuture = day > getTodaysDateFormatted();
  const isInMonth = labelOnTop === 'monthDay';
  const joinsLeft = streakType === 'end' || streakType === 'middle';
  const joinsRight = streakType === 'start' || streakType === 'middle';
  return (
    <View style={styles.cell}>
      <View style={isFuture && styles.dimmed}>
        <DayLabel
          day={day}
          selectedDay={selectedDay}
          text={formatDate(parseDate(day), isInMonth ? DAY_OF_MONTH_ONLY_FORMAT : WEEKDAY_ABBREVIATED_FORMAT)}
        />
      </View>
      <View style={[styles.circleRow, isFuture && styles.dimmed]}>
        {joinsLeft && <View style={[styles.halfBar, styles.left, { backgroundColor }]} />}
        {joinsRight && <View style={[styles.halfBar, styles.right, { backgroundColor }]} />}
        {(joinsLeft || joinsRight) && <View style={[styles.circle, styles.behind, styles[variant]]} />}
        <View style={[styles.circle, { backgroundColor }]}>
          <Callout color={color} fontSize={16} fontWeight="500" maxFontSizeMultiplier={1.2}>
            {isFuture ? '' : (score ?? '––')}
          </Callout>
        </View>
      </View>
      {isInMonth && <StreakCelebration streakCount={streakCount} streakType={streakType} />}
    </View>
  );
}

const circle: ViewStyle = {
  alignItems: 'center',
  borderRadius: DAY_ITEM_SIZE / 2,
  height: DAY_ITEM_SIZE,
  justifyContent: 'center',
  width: DAY_ITEM_SIZE,
};

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  cell: { alignItems: 'center', width: DAY_ITEM_SIZE_WITH_SPACING },
  circleRow: { alignItems: 'center', marginTop: spacing.xs, width: '100%' },
  circle,
  behind: { position: 'absolute' },
  dark: { backgroundColor: colors.background.secondary },
  light: { backgroundColor: colors.background.primary },
  halfBar: {
    height: DAY_ITEM_SIZE_WITH_SPACING / 4,
    position: 'absolute',
    top: (DAY_ITEM_SIZE - DAY_ITEM_SIZE_WITH_SPACING / 4) / 2,
    width: DAY_ITEM_SIZE_WITH_SPACING / 2,
  },
  left: { left: 0 },
  right: { right: 0 },
  dimmed: { opacity: 0.4 },
}));
