/*
 * Shows all habits of a day at a glance, with the combined rings on the left and one tile per
 * habit on the right. A tile gives the habit's name, its value and its goal, and pressing it asks
 * the parent to move to that habit. Nothing is kept here: the parent owns the list and the
 * position, and the rings get just the date.
 */
import { View } from 'react-native';

import { getHabitMetricPrimaryColor } from '@/components/habits/getHabitMetricPrimaryColor';
import { RingHero } from '@/components/habits/rings/RingHero';
import { getShownActual } from '@/data/habit-targets/getShownActual';
import type { HabitAttainment } from '@/data/habit-targets/habitHistory';
import { isTargetComplete } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { componentsToFlatString, useValueComponents } from '@/data/habit-targets/valueComponents';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import { HabitValue } from './HabitValue';

interface TrackedHabitOverviewProps {
  /** "yyyy-MM-dd" */
  date: string;
  /**
   * The order matters, because a tile's place in this list decides where a press leads. Each
   * metric may occur once only, as it serves as the key.
   */
  habits: readonly HabitAttainment[];
  /**
   * Takes a position that is one more than the habit's place in the list: the first tile asks for
   * 1, the third for 3. Position 0 is not asked for by a tile.
   */
  goToIndex: (index: number) => void;
}

/** The rings of the day, and the numbers behind them. */
export function TrackedHabitOverview({ date, habits, goToIndex }: TrackedHabitOverviewProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <View style={styles.rings}>
        <RingHero date={date} size={130} />
      </View>
      <View style={styles.tiles}>
        {habits.map((habit, index) => (
          <Tile habit={habit} key={habit.metric} onPress={() => goToIndex(index + 1)} />
        ))}
      </View>
    </View>
  );
}

/**
 * Separate from the list because it calls hooks for its habit; called inside the loop, their
 * number would change with the number of habits.
 */
function Tile({ habit, onPress }: { habit: HabitAttainment; onPress: () => void }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { goal, metric } = habit;
  // The displayed name is also part of the card's id, so rewording it changes the id as well.
  const name = METRIC_NAME_MAPPING[metric];
  const goalText = componentsToFlatString(
    useValueComponents(goal, metric, { context: 'TRACKED_HABIT_OVERVIEW_GOAL_VALUE' }),
  );
  return (
    <RaisedCard
      cardId={`dayReview.habits.overview.${name}`}
      containerStyle={styles.press}
      onPress={onPress}
      style={[styles.tile, theme.dark && isTargetComplete(habit) && styles.achieved]}>
      <Footnote
        fontWeight="600"
        maxFontSizeMultiplier={1.1}
        numberOfLines={1}
        style={{ color: getHabitMetricPrimaryColor(metric, theme) }}>
        {name}
      </Footnote>
      <View style={styles.value}>
        <HabitValue
          context="TRACKED_HABIT_OVERVIEW_METRIC_VALUE"
          metric={metric}
          value={getShownActual(habit)}
        />
        <Footnote color="secondary" maxFontSizeMultiplier={1.1} numberOfLines={1} style={styles.goal}>
          / {goalText}
        </Footnote>
      </View>
    </RaisedCard>
  );
}

/**
 * The tiles share the height equally through flex. The goal may shrink, so in a narrow tile it is
 * cut short instead of pushing the value out.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { flex: 1, flexDirection: 'row', gap: spacing.m },
  rings: { alignItems: 'center', justifyContent: 'center' },
  tiles: { flex: 1, gap: spacing.s },
  press: { flex: 1 },
  tile: {
    borderRadius: borderRadii.lg,
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.s,
  },
  achieved: { backgroundColor: colors.background.positive },
  value: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.xs },
  goal: { flexShrink: 1 },
}));
