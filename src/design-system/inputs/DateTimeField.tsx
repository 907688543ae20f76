import { addDays } from 'date-fns/addDays';
import { clamp } from 'date-fns/clamp';
import { isWithinInterval } from 'date-fns/isWithinInterval';
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { displayableRelativeDate, getYearAwareWeekdayMonthDayFormat } from '@/lib/dateHelper/dateTexts';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { pickDate } from '@/platform/datePicker';

interface DateTimeFieldProps {
  value: Date;
  minimumDate: Date;
  maximumDate: Date;
  onChange: (date: Date) => void;
}

/** A time that is chosen further away than this was not meant for the day before or after. */
const NEAR_MS = 12 * HOUR_MS;

/** A moment, whose day and time are each changed in a window of their own. It never leaves its limits. */
export function DateTimeField({ value, minimumDate, maximumDate, onChange }: DateTimeFieldProps) {
  const styles = createStyles(useTheme());
  const limits = { start: minimumDate, end: maximumDate };
  const isAllowed = (date: Date) => isWithinInterval(date, limits);
  /** The window for the time knows one day only, but a run can end after midnight. */
  const findOnNearDay = (time: Date) =>
    isAllowed(time)
      ? time
      : [addDays(time, -1), addDays(time, 1)].find(
          (date) => isAllowed(date) && Math.abs(date.getTime() - value.getTime()) < NEAR_MS,
        );
  const pick = (mode: 'date' | 'time') => () =>
    pickDate({
      value,
      mode,
      minimumDate,
      maximumDate,
      onConfirm: (date) => onChange((mode === 'time' && findOnNearDay(date)) || clamp(date, limits)),
    });
  const day = displayableRelativeDate(value, getYearAwareWeekdayMonthDayFormat(value));
  const time = formatDate(value, DEVICE_TIME_FORMAT);
  return (
    <View style={styles.row}>
      <OpacityButton
        accessibilityLabel={`Date: ${day}`}
        buttonId="DateTimeField.date"
        containerStyle={styles.part}
        onPress={pick('date')}
        style={styles.box}>
        <Callout color="primary">{day}</Callout>
      </OpacityButton>
      <OpacityButton
        accessibilityLabel={`Time: ${time}`}
        buttonId="DateTimeField.time"
        containerStyle={styles.part}
        onPress={pick('time')}
        style={styles.box}>
        <Callout color="primary">{time}</Callout>
      </OpacityButton>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.s, padding: spacing.m },
  part: { flex: 1 },
  box: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderRadius: borderRadii.lg,
    height: 48,
    justifyContent: 'center',
  },
}));
