/*
 * Shows the habits of a date as a card whose form depends on four checks made in order: the
 * onboarding gate, a failed load, loading, and whether habits are configured. The gated card
 * answers a press with an alert, and the loading and configured cards open the habits takeover.
 * Without configured habits the card turns into an invitation. The hooks run before the first
 * return, since React needs them in the same order on every render.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import {
  HabitLoopsSummaryContent,
  HabitLoopsSummaryContentSkeleton,
} from '@/components/habits/HabitLoopsSummaryContent';
import { UnlockHabitsHero } from '@/components/habits/HabitsHero';
import { FillerRings } from '@/components/habits/rings/FillerRings';
import { useOpenHabitLoopsTakeover } from '@/components/takeover/TakeoverContext';
import { useHabitProgressQuery, useHasHabitsConfiguredForDay } from '@/data/habit-targets/habitHistoryHooks';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { LockBadge } from '@/design-system/badges/LockBadge';
import { Card } from '@/design-system/cards/Card';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

interface HabitLoopsSummaryCardProps {
  /** "yyyy-MM-dd" */
  date: string;
  style?: StyleProp<ViewStyle>;
}

/** How the day's habits stand. It opens them. */
export const HabitLoopsSummaryCard = memo(function HabitLoopsSummaryCard({
  date,
  style,
}: HabitLoopsSummaryCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { lightCardShadowElevated, lightCardSurface } = createTodayCardStyles(theme);
  const openTakeover = useOpenHabitLoopsTakeover();
  // isLoadingError concerns a load that left nothing to show. By React Query's meaning, a failed
  // refetch with earlier data does not set it, so the card keeps showing that data.
  const { isPending: isLoading, isLoadingError, refetch } = useHabitProgressQuery(date);
  const isConfigured = useHasHabitsConfiguredForDay(date);
  const isToday = date === useTodaysDateStr();
  // Shared by the gated, failed, loading, configured and invitation forms, so the card keeps its
  // frame while its state changes.
  const card = [styles.card, lightCardSurface, lightCardShadowElevated];
  const { gatedTaskTitle, isGated, showGateAlert } = useOnboardingNotCompletedGate();
  // Comes first so that a gated member sees the lock even when the habits are loading or have
  // failed. If the gate has no task title, the prompt speaks of "your setup tasks" instead of
  // quoting an empty name.
  if (isGated)
    return (
      <View style={[styles.page, style]}>
        <PressableCard
          cardId="todayWidgets.habitWidgetGated"
          containerStyle={styles.fill}
          onPress={showGateAlert}
          style={card}>
          <View style={[styles.invitation, styles.locked]}>
            <FillerRings />
            <Headline style={styles.prompt}>
              Complete {gatedTaskTitle ? `"${gatedTaskTitle}"` : 'your setup tasks'} to unlock habit tracking
            </Headline>
          </View>
          <LockBadge style={styles.lock} />
        </PressableCard>
      </View>
    );
  // Without this return, a failed load would fall through to the isConfigured choice below and
  // could show an invitation to a member who has habits. It offers a retry through refetch
  // instead.
  if (isLoadingError)
    return (
      <View style={[styles.page, style]}>
        <Card glass={theme.dark} style={card}>
          <LoadFailure failure="Your habits could not be loaded" isSmall refetch={refetch} />
        </Card>
      </View>
    );
  // Loading is tested together with isConfigured, so the invitation does not flash up before the
  // habits are known. The skeleton has no text of its own to read out, hence the fixed "Habits"
  // label while loading. Afterwards the label is undefined and the content can speak for itself.
  // The prompt to choose habits appears for today; another day gets the hero without it.
  return (
    <View style={[styles.page, style]}>
      {isLoading || isConfigured ? (
        <PressableCard
          accessibilityHint="Opens your habits"
          accessibilityLabel={isLoading ? 'Habits' : undefined}
          cardId="todayWidgets.habitWidgetNoGlucose"
          containerStyle={styles.fill}
          glass={theme.dark && !isLoading}
          onPress={openTakeover}
          style={card}>
          {isLoading ? (
            <HabitLoopsSummaryContentSkeleton />
          ) : (
            <HabitLoopsSummaryContent date={date} onHabitPress={openTakeover} />
          )}
        </PressableCard>
      ) : (
        <Card glass={theme.dark} style={card}>
          <View style={styles.invitation}>
            <UnlockHabitsHero date={date} />
            {isToday && <Headline style={styles.prompt}>Choose three habits to follow</Headline>}
          </View>
        </Card>
      )}
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  page: { paddingHorizontal: spacing.s, paddingVertical: spacing.s },
  fill: { flex: 1 },
  invitation: { alignItems: 'center', flexDirection: 'row', gap: spacing.ml, justifyContent: 'center' },
  locked: { opacity: 0.5 },
  lock: { position: 'absolute', right: spacing.sm, top: spacing.sm },
  prompt: { flexShrink: 1 },
  card: { borderRadius: borderRadii.lg, flex: 1, justifyContent: 'center', paddingHorizontal: spacing.m },
}));
