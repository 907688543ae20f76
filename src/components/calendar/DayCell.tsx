import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import type { SliderDay } from '@/data/selected-day/SliderDay';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import {
  DAY_OF_MONTH_ONLY_FORMAT,
  formatDate,
  getTodaysDateFormatted,
  parseDate,
  WEEKDAY_ABBREVIATED_FORMAT,
} from '@/lib/dateHelper/formatDate';

import { DAY_ITEM_SIZE_WITH_SPACING } from './dayItemSizes';
import { DayLabel } from './DayLabel';

export interface DayCellProps {
  item: SliderDay;
  selectedDay: SharedValue<string>;
  /** The strip names weekdays, the month counts days and has room for the length of streaks. */
  labelOnTop?: 'weekDay' | 'monthDay';
  /** The ground it stands on: that of a sheet or that of a screen. */
  variant?: 'dark' | 'light';
}

interface DayCellFrameProps extends Pick<DayCellProps, 'selectedDay' | 'labelOnTop'> {
  day: string;
  /** The circle and what joins it to its neighbours. */
  children: ReactNode;
  /** Stands under a day of the month. */
  streaks: ReactNode;
  /** Dims the circle whatever the day. */
  isDimmed?: boolean;
  /** Dims the label with it. */
  isLabelDimmed?: boolean;
}

/** A day's label over its circle. Days to come are dimmed. */
export function DayCell({
  day,
  selectedDay,
  labelOnTop = 'weekDay',
  children,
  streaks,
  isDimmed = false,
  isLabelDimmed = false,
}: DayCellFrameProps) {
  const styles = createStyles(useTheme());
  const dimmed = day > getTodaysDateFormatted() && styles.dimmed;
  const isInMonth = labelOnTop === 'monthDay';
  return (
    <View style={styles.cell}>
      <View style={isLabelDimmed ? styles.dimmed : dimmed}>
        <DayLabel
          day={day}
          selectedDay={selectedDay}
          text={formatDate(parseDate(day), isInMonth ? DAY_OF_MONTH_ONLY_FORMAT : WEEKDAY_ABBREVIATED_FORMAT)}
        />
      </View>
      <View style={[styles.circleRow, isDimmed ? styles.dimmed : dimmed]}>{children}</View>
      {isInMonth && streaks}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  cell: { alignItems: 'center', width: DAY_ITEM_SIZE_WITH_SPACING },
  circleRow: { alignItems: 'center', marginTop: spacing.xs, width: '100%' },
  dimmed: { opacity: 0.4 },
}));
