/*
 * Connects the habit picker to the draft of the program change. The selected habits, the coach's
 * recommendations and their author are read from the draft store, and the selection actions are
 * given that store's functions for adding and removing. Ring states are worked out from the
 * selection together with the merged recommendations. When the member is done, the router leads on
 * to the next step.
 */
import { HabitSelectionPresentation } from '@/components/habits/HabitSelectionPresentation';
import { RECOMMENDED_HABITS } from '@/components/habits/HabitsSelectionSection';
import { useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { useHabitSelectionActions } from '@/components/habits/useHabitSelectionActions';
import { useHabitSelectionConfigurationBottomSheet } from '@/components/habits/useHabitSelectionConfigurationBottomSheet';
import { HealthStatsPrompt } from '@/components/programs/HealthStatsPrompt';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import {
  selectRecommendedBy,
  selectRecommendedHabits,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';

import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

/** In the open program the member chooses her habits herself. */
export function ProgramChangeHabitSelection() {
  const { next } = useProgramFlowRouter();
  const selectedHabits = useHabitsConfigDraftStore(selectSelectedHabits);
  // The store keeps the recommendations keyed by metric; only the keys matter here. The cast is
  // needed because Object.keys gives plain strings.
  const fromCoach = Object.keys(
    useHabitsConfigDraftStore(selectRecommendedHabits),
  ) as SupportedTargetMetricType[];
  const recommendedBy = useHabitsConfigDraftStore(selectRecommendedBy);
  // The functions are read without a subscription, as they are only called and never drawn.
  const { selectHabit, deselectHabit } = useHabitsConfigDraftStore.getState();
  const habitStates = useHabitRingStates({
    configurations: selectedHabits,
    recommendations: useMergedHabitRecommendations(),
  });
  const { hasMaxHabits, onConfigureWithRecommendation, onDeselectHabit } = useHabitSelectionActions(
    habitStates,
    { configurations: selectedHabits, setHabit: selectHabit, removeHabit: deselectHabit },
  );
  const { openHabitConfiguration, bottomSheet } = useHabitSelectionConfigurationBottomSheet();
  // What she accepts is the target that is recommended to her. The usual one takes its place only without an answer.
  const { isPending: areTargetsAwaited } = useHabitRecommendations();
  // Has to stay below all the hooks, since React needs the same hooks in the same order on each
  // render.
  if (areTargetsAwaited) return <LoadingIndicator />;
  // The coach's choice replaces the general list and isn't added to it: with two habits from the
  // coach, exactly those two are offered and accepted. With none, the general list steps in, but
  // the set of coach habits stays empty, so these aren't passed off as the coach's.
  const recommendedHabits = fromCoach.length ? fromCoach : RECOMMENDED_HABITS;
  // The banner is offered only while nothing is selected, and the first habit takes it away. The
  // done button appears when no more habits can be added. The sheet has to be drawn here as well,
  // because openHabitConfiguration has nowhere to show itself without it.
  return (
    <>
      <HabitSelectionPresentation
        canAddMoreHabits={!hasMaxHabits}
        coachRecommendedHabits={new Set(fromCoach)}
        habitStates={habitStates}
        onAcceptRecommendations={() => recommendedHabits.forEach(onConfigureWithRecommendation)}
        onClose={next}
        onConfigureHabit={onConfigureWithRecommendation}
        onDeselectHabit={onDeselectHabit}
        onSelectHabit={openHabitConfiguration}
        recommendedBy={recommendedBy}
        recommendedHabits={recommendedHabits}
        shouldShowBackButton
        showDoneButton={hasMaxHabits}
        showRecommendationBanner={Object.keys(selectedHabits).length === 0}
        submitButtonLabel="continue">
        <HealthStatsPrompt />
      </HabitSelectionPresentation>
      {bottomSheet}
    </>
  );
}
