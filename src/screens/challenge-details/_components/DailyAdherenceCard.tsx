/*
 * Shows a single day of a challenge and lets the member move between days, with arrows or a month
 * calendar. The chosen day lives in the parent: a new day is checked against the allowed range,
 * reported through onDateChange and comes back as selectedDate. From that date the card looks up
 * the day's entry and its streak, or explains why there is no entry.
 */
import { View } from 'react-native';

import { TideraCalendar } from '@/components/calendar/TideraCalendar';
import { useMonthPicker } from '@/components/calendar/useMonthPicker';
import { ChallengeTag } from '@/components/challenges/ChallengeTag';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import type { Challenge } from '@/data/challenges/Challenge';
import { calculateTotalDays, getStreakAt } from '@/data/challenges/challengeProgress';
import { ChevronLeftButton } from '@/design-system/buttons/ChevronLeftButton';
import { ChevronRightButton } from '@/design-system/buttons/ChevronRightButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { useChallengeMonth } from './useChallengeMonth';

interface DailyAdherenceCardProps {
  challenge: Challenge;
  /** "yyyy-MM-dd" */
  selectedDate: string;
  /** The last day that the member can go to. */
  lastDate: string;
  /**
   * Called with days from the challenge's start up to lastDate; other picks are dropped before
   * they get here.
   */
  onDateChange: (date: string) => void;
}

/**
 * The challenge period is checked first, so a day after the end is called outside the period even
 * when it is also in the future. Within the period, a day after today has no data yet, and an
 * earlier one or today simply has none.
 */
function describeMissing({ endDate, startDate }: Challenge, date: string, today: string): string {
  if (date < startDate || date > endDate) return 'This date is outside the challenge period.';
  return date > today ? 'No data yet for this date.' : 'No adherence data available for this date.';
}

/** What one day of a challenge asked for, and whether the member has met it. */
export function DailyAdherenceCard({
  challenge,
  selectedDate,
  lastDate,
  onDateChange,
}: DailyAdherenceCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { dailyAdherenceByDay, startDate } = challenge;
  const today = useTodaysDateStr();
  // The empty object covers both a missing list and a day without an entry. Destructuring then
  // gives undefined, and the card falls back to describeMissing.
  const { adherence } = dailyAdherenceByDay?.find(({ dateKey }) => dateKey === selectedDate) ?? {};
  const streak = getStreakAt(dailyAdherenceByDay, selectedDate);
  // Called for its effect alone; nothing it returns is used here.
  useChallengeMonth(challenge);
  // Both ends are allowed. With a startDate of 2025-07-14 and a lastDate of 2025-07-24, a pick of
  // 2025-07-13 or 2025-07-25 leaves the chosen day as it was. The calendar can show days beyond
  // the range, so disabling the arrows would not be enough.
  const { selectedDay, change, openMonth } = useMonthPicker(selectedDate, (day) => {
    if (startDate <= day && day <= lastDate) onDateChange(day);
  });
  // The arrows stop at startDate and lastDate and hand the neighbouring day to change, the same
  // function the month picker offers. The day number counts from the start date, not from the
  // first entry. A streak gets its tag from 2 days on, and an entry without a list of requirements
  // shows its tags alone.
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <ChevronLeftButton
          accessibilityLabel="Previous day"
          buttonId="ChallengeDetails.previousDay"
          disabled={selectedDate <= startDate}
          onPress={() => change(shiftClientDate(selectedDate, -1))}
        />
        <OpacityButton
          accessibilityHint="Opens the month"
          buttonId="ChallengeDetails.openMonth"
          containerStyle={styles.text}
          onPress={openMonth}
          style={styles.day}>
          <Headline>Day {calculateTotalDays(startDate, selectedDate)}</Headline>
          <Footnote color="tertiary">{formatDate(parseDate(selectedDate), 'EEEE, MMM d')}</Footnote>
        </OpacityButton>
        <ChevronRightButton
          accessibilityLabel="Next day"
          buttonId="ChallengeDetails.nextDay"
          disabled={selectedDate >= lastDate}
          onPress={() => change(shiftClientDate(selectedDate, 1))}
        />
      </View>
      {adherence ? (
        <>
          <View style={styles.tags}>
            <ChallengeTag
              label={adherence.achieved ? 'Goal met!  🙌' : 'Not met'}
              role={adherence.achieved ? 'interactive' : 'secondary'}
            />
            {streak > 1 && <ChallengeTag label={`${streak} day streak`} role="accent" />}
          </View>
          {adherence.requirements?.map(({ achieved, requirement }) => (
            <View key={requirement} style={styles.row}>
              <TideraCommunityIcon
                color={achieved ? 'interactiveTint' : 'tertiary'}
                name={achieved ? 'check-circle' : 'circle-outline'}
              />
              <Body color={achieved ? 'primary' : 'tertiary'} style={styles.text}>
                {requirement}
              </Body>
            </View>
          ))}
        </>
      ) : (
        <Body color="tertiary">{describeMissing(challenge, selectedDate, today)}</Body>
      )}
      <TideraCalendar selectedDay={selectedDay} />
    </Card>
  );
}

/**
 * text lets the date button fill the space between the arrows, which keeps them at the edges, and
 * lets a long requirement wrap beside its icon.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.sm, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  day: { alignItems: 'center' },
  tags: { flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
}));
