/*
 * Lays out a day between two arrow buttons. The component never changes the day itself: arrows,
 * picker and press all call back, and the new day arrives as `date`. The parsed day feeds the
 * text, the picker's starting value and the check that stops at today, so these three agree.
 */
import { isToday } from 'date-fns/isToday';
import { View } from 'react-native';

import { ChevronLeftButton } from '@/design-system/buttons/ChevronLeftButton';
import { ChevronRightButton } from '@/design-system/buttons/ChevronRightButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT } from '@/lib/dateHelper/formatDate';
import { useParsedDate } from '@/lib/dateHelper/useParsedDate';
import { pickDate } from '@/platform/datePicker';

interface DateSelectorProps {
  /** "yyyy-MM-dd"; without it today. */
  date?: string;
  /**
   * The caller works out the new day; the arrow passes on no date.
   */
  onGoToPreviousDay?: () => void;
  onGoToNextDay?: () => void;
  /** Lets the member pick a day, the latest being today. */
  onSelectDateFromPicker?: (date: Date) => void;
  /**
   * Runs on the press itself, right after the picker is asked for, and not when a day is
   * confirmed. It also works without a picker.
   */
  onPressDate?: () => void;
  disablePrevious?: boolean;
  /**
   * Left out, the next arrow is disabled while the shown day is today. An explicit `false` keeps
   * it enabled even then, because `??` falls back only on a missing value.
   */
  disableNext?: boolean;
}

/** Shows a day and steps to the one before or after it. */
export function DateSelector({
  date,
  onGoToPreviousDay,
  onGoToNextDay,
  onSelectDateFromPicker,
  onPressDate,
  disablePrevious = false,
  disableNext,
}: DateSelectorProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const day = useParsedDate(date);
  // Serves both callbacks, so a caller may give either or both. If neither is given, the button
  // below gets `undefined` instead of this function.
  const press = () => {
    // The limit is made at the press and not at render, so a screen left open past midnight offers
    // the new day as well.
    if (onSelectDateFromPicker)
      pickDate({ value: day, maximumDate: new Date(), onConfirm: onSelectDateFromPicker });
    onPressDate?.();
  };
  return (
    <GlassBorder borderRadius={theme.borderRadii.lg}>
      <View style={styles.calendarContainer}>
        <ChevronLeftButton
          accessibilityLabel="Previous day"
          buttonId="dayReview.prevDay"
          disabled={disablePrevious}
          onPress={onGoToPreviousDay}
          style={styles.leftArrow}
        />
        <View style={styles.divider} />
        <OpacityButton
          buttonId="dayReview.selectDate"
          hitSlop={{ top: 8, bottom: 8, left: 0, right: 0 }}
          onPress={onSelectDateFromPicker || onPressDate ? press : undefined}
          style={styles.dateContainer}>
          {onSelectDateFromPicker && (
            <TideraCommunityIcon color="secondary" name="calendar" size={20} style={styles.dateIcon} />
          )}
          <Callout
            accessibilityLiveRegion="polite"
            maxFontSizeMultiplier={1.2}
            numberOfLines={1}
            style={styles.dateText}>
            {displayableRelativeDate(day, ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT)}
          </Callout>
        </OpacityButton>
        <View style={styles.divider} />
        <ChevronRightButton
          accessibilityLabel="Next day"
          buttonId="dayReview.nextDay"
          disabled={disableNext ?? isToday(day)}
          onPress={onGoToNextDay}
          style={styles.rightArrow}
        />
      </View>
    </GlassBorder>
  );
}

/**
 * The arrows and the date share a height of 36, which keeps the row even. With its `hitSlop` of 8
 * above and below, the date can be hit over 52 points. Each arrow has its extra padding on the
 * side of the divider, and the container repeats the radius of the `GlassBorder` around it so that
 * the corners match.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  calendarContainer: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xs,
  },
  leftArrow: { height: 36, justifyContent: 'center', paddingRight: spacing.xs * 1.5 },
  rightArrow: { height: 36, justifyContent: 'center', paddingLeft: spacing.xs * 1.5 },
  dateContainer: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 36,
    justifyContent: 'center',
    minWidth: 110,
    paddingHorizontal: spacing.s,
  },
  dateIcon: { paddingRight: spacing.s },
  dateText: { textAlign: 'center' },
  divider: { alignSelf: 'center', backgroundColor: colors.glassDivider, height: 20, width: 1 },
}));
