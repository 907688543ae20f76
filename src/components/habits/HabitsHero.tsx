/*
 * Chooses what stands in the place of a day's habit rings. HabitsHero asks two hooks about the
 * date and returns filler rings, the empty rings of UnlockHabitsHero or the real RingHero.
 * UnlockHabitsHero can be pressed only when the date is today; on other days it shows the same
 * rings without a way to the choice.
 */
import { useNavigation } from '@react-navigation/native';
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

import {
  useHasHabitsConfiguredForDay,
  useIsHabitProgressLoadingForDay,
} from '@/data/habit-targets/habitHistoryHooks';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { FillerRings } from './rings/FillerRings';
import { RingHero } from './rings/RingHero';

/** Empty rings. Today they lead to the choice of habits. */
export function UnlockHabitsHero({ date }: { date: string }) {
  const navigation = useNavigation();
  const isToday = date === useTodaysDateStr();
  if (!isToday) return <FillerRings />;
  return (
    <PressableWithHighlight
      accessibilityLabel="Choose your habits"
      onPress={() => {
        void impactAsync(ImpactFeedbackStyle.Light);
        navigation.navigate('HabitSelection', {});
      }}
      pressableId="dashboard.unlockTargetsHero">
      <FillerRings />
    </PressableWithHighlight>
  );
}

interface HabitsHeroProps {
  /** "yyyy-MM-dd" */
  date: string;
  ringSize?: number;
}

/** The day's habits as rings, or an invitation to choose some. */
export function HabitsHero({ date, ringSize }: HabitsHeroProps) {
  const isLoading = useIsHabitProgressLoadingForDay(date);
  const isConfigured = useHasHabitsConfiguredForDay(date);
  // Loading is tested first, so that a day whose habits are still unknown does not briefly show
  // the invitation to choose some.
  if (isLoading) return <FillerRings size={ringSize} />;
  if (!isConfigured) return <UnlockHabitsHero date={date} />;
  // The key makes React mount a new RingHero for each date, so no state inside it carries over
  // from one day to the next.
  return <RingHero date={date} key={date} size={ringSize} />;
}
