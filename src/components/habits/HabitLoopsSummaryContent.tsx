import { View } from 'react-native';

import { useHasHabitsConfiguredForDay } from '@/data/habit-targets/habitHistoryHooks';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { HabitsHero } from './HabitsHero';
import { HabitsTextDisplayCore, HabitsTextDisplaySkeleton } from './HabitsTextDisplay';
import { FillerRings } from './rings/FillerRings';

interface HabitLoopsSummaryContentProps {
  /** "yyyy-MM-dd" */
  date: string;
  onHabitPress?: () => void;
  ringSize?: number;
}

/** The day's rings, and beside them what they stand for. Nothing while the day lacks habits. */
export function HabitLoopsSummaryContent({ date, onHabitPress, ringSize }: HabitLoopsSummaryContentProps) {
  const styles = createStyles(useTheme());
  if (!useHasHabitsConfiguredForDay(date)) return null;
  return (
    <View style={styles.row}>
      <HabitsHero date={date} ringSize={ringSize} />
      <HabitsTextDisplayCore date={date} onHabitPress={onHabitPress} />
    </View>
  );
}

export function HabitLoopsSummaryContentSkeleton({ ringSize }: { ringSize?: number }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <FillerRings size={ringSize} />
      <HabitsTextDisplaySkeleton />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.ml, justifyContent: 'center' },
}));
