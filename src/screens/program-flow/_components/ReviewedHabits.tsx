/*
 * Shows a heading over a card of habit targets, or nothing at all when the list is empty, so that
 * no title stands over an empty card.
 */
import { View } from 'react-native';

import { HabitTargetsCard } from '@/components/programs/HabitTargetsCard';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import type { HabitTargetValue } from '@/data/habit-targets/listTargets';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

interface ReviewedHabitsProps {
  title: string;
  habits: readonly HabitTargetValue[];
  onPressHabit?: (metric: SupportedTargetMetricType) => void;
}

/**
 * Everything except the title goes on to the card unchanged, so a prop added to the interface
 * reaches HabitTargetsCard without further wiring.
 */
export function ReviewedHabits({ title, ...card }: ReviewedHabitsProps) {
  const styles = createStyles(useTheme());
  // Must stay below the theme hook, since hooks have to run in each render, with or without
  // habits.
  if (!card.habits.length) return null;
  return (
    <View style={styles.section}>
      <Title3 accessibilityRole="header">{title}</Title3>
      <HabitTargetsCard {...card} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm, marginTop: spacing.s },
}));
