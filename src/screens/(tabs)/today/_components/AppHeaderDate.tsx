/*
 * Turns the selected day's string into a short label inside a header pill. The string is parsed on
 * each render and worded by nameOfDay relative to the current moment; the component keeps no state
 * and leaves the tap to its caller.
 */
import { isSameYear } from 'date-fns/isSameYear';
import { isToday } from 'date-fns/isToday';
import { isYesterday } from 'date-fns/isYesterday';
import { StyleSheet } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Callout } from '@/design-system/typography/Callout';
import {
  ABBREV_MONTH_DAY_YEAR_FORMAT,
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT,
  ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT,
  formatDate,
  MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT,
  parseDate,
} from '@/lib/dateHelper/formatDate';

import { TodayHeaderPill } from './TodayHeaderPill';

function nameOfDay(date: Date): string {
  // The year is spelled out when it differs from the current one. On 1 January, yesterday is such
  // a day and gets it too.
  const isThisYear = isSameYear(date, Date.now());
  const near = isToday(date) ? 'Today, ' : isYesterday(date) ? 'Yesterday, ' : undefined;
  if (near) {
    // The weekday is left out here, as the word in front already places the day.
    const pattern = isThisYear ? MONTH_ABBREV_AND_DAY_OF_MONTH_FORMAT : ABBREV_MONTH_DAY_YEAR_FORMAT;
    return near + formatDate(date, pattern);
  }
  return formatDate(
    date,
    isThisYear ? ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_FORMAT : ABBREV_WEEKDAY_MONTH_DAY_OF_MONTH_YEAR_FORMAT,
  );
}

interface AppHeaderDateProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onTapDate: () => void;
}

/** Names the selected day; a tap opens the month. */
export const AppHeaderDate = ({ selectedDate, onTapDate }: AppHeaderDateProps) => (
  <TodayHeaderPill accessibilityHint="Opens the month" onPress={onTapDate} pillId="todayHeader.date">
    <TideraCommunityIcon color="secondary" name="calendar-blank-outline" size={18} />
    <Callout
      adjustsFontSizeToFit
      allowFontScaling={false}
      fontWeight="600"
      minimumFontScale={0.7}
      numberOfLines={1}
      style={styles.text}>
      {nameOfDay(parseDate(selectedDate))}
    </Callout>
  </TodayHeaderPill>
);

/**
 * Lets the text give way beside the icon, so that a long date is shrunk, down to 0.7 of its size,
 * before it is cut off.
 */
const styles = StyleSheet.create({ text: { flexShrink: 1 } });
