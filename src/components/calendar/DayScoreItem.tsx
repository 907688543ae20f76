/*
 * Draws one day as a coloured circle with its score, inside the common day cell, with streak bars
 * behind the circle and the streak's length handed to the cell. A day without a score shows either
 * a dash or nothing, depending on whether its score could still arrive.
 */
import { View } from 'react-native';

import { useCalendarStore } from '@/data/selected-day/useCalendarStore';
import { useDailyPull } from '@/data/sync/useDailyPull';
import { getColorsForStabilityMetric } from '@/design-system/theme/getColorsForStabilityMetric';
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
 * Tells "has no score" from "not loaded yet". The strip needs only the daily pull; a month also
 * needs the older scores, so with the pull arrived and `olderScores` not yet 'done' this is true
 * in the strip and false in the month.
 */
function useAreScoresKnown(isInMonth: boolean): boolean {
  const { hasArrived } = useDailyPull();
  const areOlderOnesKnown = useCalendarStore(({ olderScores }) => olderScores === 'done');
  return hasArrived && (areOlderOnesKnown || !isInMonth);
}

/** A day with its score. */
export function DayScoreItem({
  item: { day, dayStat, streakType, streakCount },
  variant = 'dark',
  ...cell
}: DayCellProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Only a missing score becomes null. A score of 0 stays and is shown as 0, because the text
  // below falls back with `??`.
  const score = dayStat?.dayScore ?? null;
  const areScoresKnown = useAreScoresKnown(cell.labelOnTop === 'monthDay');
  const { color, backgroundColor } = getColorsForStabilityMetric({
    value: score,
    opacity: HexOpacity.percent20,
    theme,
  });
  // The dash needs known scores and a day up to today, so a day to come stays blank.
  return (
    <DayCell
      {...cell}
      day={day}
      streaks={<StreakCelebration streakCount={streakCount} streakType={streakType} />}>
      <StreakBars color={backgroundColor} streakType={streakType} variant={variant} />
      <View style={[styles.circle, { backgroundColor }]}>
        <Callout color={color} fontSize={16} fontWeight="500" maxFontSizeMultiplier={1.2}>
          {score ?? (areScoresKnown && day <= getTodaysDateFormatted() ? '––' : '')}
        </Callout>
      </View>
    </DayCell>
  );
}

const createStyles = stylesFromTheme(() => ({
  circle: {
    alignItems: 'center',
    borderRadius: DAY_ITEM_SIZE / 2,
    height: DAY_ITEM_SIZE,
    justifyContent: 'center',
    width: DAY_ITEM_SIZE,
  },
}));
