import { View, type ViewStyle } from 'react-native';

import { getColorsForStabilityMetric } from '@/design-system/theme/getColorsForStabilityMetric';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { DayCell, type DayCellProps } from './DayCell';
import { DAY_ITEM_SIZE, DAY_ITEM_SIZE_WITH_SPACING } from './dayItemSizes';
import { StreakCelebration } from './StreakCelebration';

/** A day with its score. Half-bars join the days of a streak. */
export function DayScoreItem({
  item: { day, dayStat, streakType, streakCount },
  variant = 'dark',
  ...cell
}: DayCellProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const score = dayStat?.dayScore ?? null;
  const { color, backgroundColor } = getColorsForStabilityMetric({
    value: score,
    opacity: HexOpacity.percent20,
    theme,
  });
  const joinsLeft = streakType === 'end' || streakType === 'middle';
  const joinsRight = streakType === 'start' || streakType === 'middle';
  return (
    <DayCell
      {...cell}
      day={day}
      streaks={<StreakCelebration streakCount={streakCount} streakType={streakType} />}>
      {joinsLeft && <View style={[styles.halfBar, styles.left, { backgroundColor }]} />}
      {joinsRight && <View style={[styles.halfBar, styles.right, { backgroundColor }]} />}
      {(joinsLeft || joinsRight) && <View style={[styles.circle, styles.behind, styles[variant]]} />}
      <View style={[styles.circle, { backgroundColor }]}>
        <Callout color={color} fontSize={16} fontWeight="500" maxFontSizeMultiplier={1.2}>
          {day > getTodaysDateFormatted() ? '' : (score ?? '––')}
        </Callout>
      </View>
    </DayCell>
  );
}

const circle: ViewStyle = {
  alignItems: 'center',
  borderRadius: DAY_ITEM_SIZE / 2,
  height: DAY_ITEM_SIZE,
  justifyContent: 'center',
  width: DAY_ITEM_SIZE,
};

const createStyles = stylesFromTheme(({ colors }) => ({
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
}));
