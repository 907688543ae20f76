/*
 * Draws the bars that link a day to its neighbours in a streak, as layers behind the day's own
 * circle. A day outside a streak gets nothing at all.
 */
import { View } from 'react-native';

import type { StreakType } from '@/data/dayStats/dayScoreStreaks';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import type { DayCellProps } from './DayCell';
import { DAY_ITEM_SIZE, DAY_ITEM_SIZE_WITH_SPACING } from './dayItemSizes';

interface StreakBarsProps extends Required<Pick<DayCellProps, 'variant'>> {
  streakType: StreakType;
  color: string;
}

/** Half-bars join a day to its neighbours in a streak. A disc keeps them from showing through its circle. */
export function StreakBars({ streakType, color, variant }: StreakBarsProps) {
  const styles = createStyles(useTheme());
  // A 'middle' day joins on both sides, a 'start' only to the right and an 'end' only to the left.
  const joinsLeft = streakType === 'end' || streakType === 'middle';
  const joinsRight = streakType === 'start' || streakType === 'middle';
  // The disc has to come after the bars to cover them. Its colour follows `variant` and should
  // match the surface behind the cell.
  return (
    <>
      {joinsLeft && <View style={[styles.halfBar, { backgroundColor: color, left: 0 }]} />}
      {joinsRight && <View style={[styles.halfBar, { backgroundColor: color, right: 0 }]} />}
      {(joinsLeft || joinsRight) && <View style={[styles.disc, styles[variant]]} />}
    </>
  );
}

/**
 * A half-bar reaches from the cell's edge to its middle, so those of two adjoining cells meet.
 * With a circle of 36 and a cell of 50, it is 25 wide and 12.5 high, and a top of 11.75 centres
 * it.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  disc: {
    borderRadius: DAY_ITEM_SIZE / 2,
    height: DAY_ITEM_SIZE,
    position: 'absolute',
    width: DAY_ITEM_SIZE,
  },
  dark: { backgroundColor: colors.background.secondary },
  light: { backgroundColor: colors.background.primary },
  halfBar: {
    height: DAY_ITEM_SIZE_WITH_SPACING / 4,
    position: 'absolute',
    top: (DAY_ITEM_SIZE - DAY_ITEM_SIZE_WITH_SPACING / 4) / 2,
    width: DAY_ITEM_SIZE_WITH_SPACING / 2,
  },
}));
