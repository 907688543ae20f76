/*
 * Draws one day of a challenge, with a badge inside the challenge's dates and a dash outside them.
 * It looks up the day's result, its streak and the date range in the calendar store and leaves
 * label, dimming and layout to DayCell. The bars that join a streak come before the badge, so the
 * badge is painted over them.
 */
import { View } from 'react-native';

import { ChallengeBadge } from '@/components/challenges/ChallengeBadge';
import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { DayCell, type DayCellProps } from './DayCell';
import { DAY_ITEM_SIZE } from './dayItemSizes';
import { StreakBars } from './StreakBars';
import { StreakCelebration } from './StreakCelebration';

/**
 * Stands in for a day without an entry, so the bars and the celebration get a streak of length 0
 * instead of undefined.
 */
const NO_STREAK = { streakType: 'none', streakCount: 0 } as const;

/** A day of a challenge, with its trophy in gold once its goal was met. Days outside the challenge have none. */
export function DayChallengeAdherenceItem({ item: { day }, variant = 'dark', ...cell }: DayCellProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Undefined means that no result is known for the day, which is not the same as a goal that was
  // missed.
  const achieved = useCalendarStore((state) => state.challengeAdherenceData[day]);
  const streak = useCalendarStore((state) => state.challengeStreakData[day]) ?? NO_STREAK;
  // Both ends belong to the challenge: with a range from the 1st to the 7th, the 7th is inside and
  // the 8th is outside. Year, month and day stand in that order in the string, so comparing text
  // compares dates. Without a range, every day is outside.
  const isInRange = useCalendarStore(
    ({ challengeDateRange: range }) => !!range && range.startDate <= day && day <= range.endDate,
  );
  // A day within the range but without a result, or still to come, keeps its badge, though never
  // as achieved, and is dimmed together with its label.
  const isDecided = isInRange && achieved !== undefined && day <= getTodaysDateFormatted();
  return (
    <DayCell
      {...cell}
      day={day}
      isDimmed={!isDecided}
      isLabelDimmed={!isDecided}
      streaks={<StreakCelebration {...streak} isOfChallenge />}>
      <StreakBars
        color={theme.colors.text.interactive + HexOpacity.percent30}
        streakType={streak.streakType}
        variant={variant}
      />
      {isInRange ? (
        <ChallengeBadge achieved={isDecided && achieved} disableShimmer size={DAY_ITEM_SIZE} />
      ) : (
        <View style={[styles.outside, variant === 'dark' ? styles.onSheet : styles.onScreen]}>
          <Callout color="tertiary" fontSize={14} maxFontSizeMultiplier={1.2}>
            –
          </Callout>
        </View>
      )}
    </DayCell>
  );
}

/**
 * The dash's disc has the same size as the badge, so days inside and outside the challenge line
 * up.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  outside: {
    alignItems: 'center',
    borderRadius: DAY_ITEM_SIZE / 2,
    height: DAY_ITEM_SIZE,
    justifyContent: 'center',
    width: DAY_ITEM_SIZE,
  },
  onSheet: { backgroundColor: colors.background.tertiary },
  onScreen: { backgroundColor: colors.background.glass },
}));
