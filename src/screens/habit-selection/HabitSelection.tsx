import { useRoute } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';

import { HabitSelectionPresentation } from '@/components/habits/HabitSelectionPresentation';
import { RECOMMENDED_HABITS } from '@/components/habits/HabitsSelectionSection';
import { tellNotSaved } from '@/components/habits/tellNotSaved';
import { useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { useHabitSelectionActions } from '@/components/habits/useHabitSelectionActions';
import { useHabitSelectionConfigurationBottomSheet } from '@/components/habits/useHabitSelectionConfigurationBottomSheet';
import { HealthStatsPrompt } from '@/components/programs/HealthStatsPrompt';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { getCachedHabitConfigurations } from '@/data/habit-targets/cachedHabits';
import { RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import {
  selectHasUnsavedChanges,
  selectIsEditing,
  selectPendingProgramType,
  selectRecommendedBy,
  selectRecommendedHabits,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useSaveHabitChanges } from '@/data/habit-targets/useSaveHabitChanges';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import type { RouteOf } from '@/navigation/core/routes';

import { useUnsavedHabitsGuard } from './_utils/useUnsavedHabitsGuard';

/**
 * Opens a change of habits for the time of the screen, unless it works on that of a program. It begins from today's
 * habits, so it waits for them: habits that it does not know would stay beside the new ones. A change that could not
 * be saved after its screen had closed is taken up again.
 */
function useHabitEdit() {
  const [today] = useState(getTodaysDateFormatted);
  const [isOwn] = useState(() => !selectPendingProgramType(useHabitsConfigDraftStore.getState()));
  const isSaving = useHabitsConfigDraftStore((state) => state.isSaving);
  const [isFree, setIsFree] = useState(!isSaving);
  if (!isFree && !isSaving) setIsFree(true);
  const { data: habits, isLoadingError, refetch } = useHabits({ date: today });
  const isKnown = isFree && habits !== undefined;
  // Before the first frame, which would otherwise show a member without habits.
  useLayoutEffect(() => {
    if (!isOwn || !isKnown) return;
    const draft = useHabitsConfigDraftStore.getState();
    if (!selectIsEditing(draft)) draft.startHabitEdit({ currentHabits: getCachedHabitConfigurations(today) });
    return () => {
      const { isSaving: goesOn, reset } = useHabitsConfigDraftStore.getState();
      if (!goesOn) reset();
    };
  }, [isOwn, isKnown, today]);
  // What she accepts is the target that is recommended to her. The usual one takes its place only without an answer.
  const { isPending: areTargetsAwaited } = useHabitRecommendations();
  const isReady = !areTargetsAwaited && (!isOwn || isKnown);
  return {
    data: undefined,
    isPending: !isReady && !isLoadingError,
    isLoadingError: !isReady && isLoadingError,
    refetch,
  };
}

/** Where the member chooses the three habits with a ring. */
export function HabitSelection() {
  useNewScreenHeaderStyle('Habit Loops');
  return (
    <Loaded
      buttonId="targetSelection.retryButton"
      failure="Your habits could not be loaded"
      of={useHabitEdit()}>
      {() => <HabitChoice />}
    </Loaded>
  );
}

function HabitChoice() {
  const { params } = useRoute<RouteOf<'HabitSelection'>>();
  const selectedHabits = useHabitsConfigDraftStore(selectSelectedHabits);
  const recommendedHabits = useHabitsConfigDraftStore(selectRecommendedHabits);
  const recommendedBy = useHabitsConfigDraftStore(selectRecommendedBy);
  const { selectHabit, deselectHabit } = useHabitsConfigDraftStore.getState();

  const { data: known = RECOMMENDED_TARGET_MAPPING } = useHabitRecommendations();
  const recommendations = useMemo(() => ({ ...known, ...recommendedHabits }), [known, recommendedHabits]);
  const habitStates = useHabitRingStates({ configurations: selectedHabits, recommendations });
  const { hasMaxHabits, onConfigureWithRecommendation, onDeselectHabit } = useHabitSelectionActions(
    habitStates,
    { configurations: selectedHabits, setHabit: selectHabit, removeHabit: deselectHabit },
  );
  const { openHabitConfiguration, bottomSheet } = useHabitSelectionConfigurationBottomSheet();

  const { saveHabitChanges } = useSaveHabitChanges();
  const isSaving = useHabitsConfigDraftStore((state) => state.isSaving);
  async function save(leaveAfter: () => void) {
    try {
      const { applied } = await saveHabitChanges();
      // Whoever goes on choosing meanwhile is not done.
      if (applied && !selectHasUnsavedChanges(useHabitsConfigDraftStore.getState())) leaveAfter();
    } catch (error) {
      sendErrorReport(error, 'HabitSelection.save');
      tellNotSaved('saving habits');
    }
  }
  const leave = useUnsavedHabitsGuard(hasMaxHabits ? (goOn) => void save(goOn) : undefined);

  const hasNone = Object.keys(selectedHabits).length === 0;
  const recommended = Object.keys(recommendedHabits) as SupportedTargetMetricType[];
  const banner = recommended.length ? recommended : RECOMMENDED_HABITS;
  return (
    <>
      <HabitSelectionPresentation
        canAddMoreHabits={!hasMaxHabits}
        canSelectRecommended={hasNone}
        habitStates={habitStates}
        isSaving={isSaving}
        onAcceptRecommendations={() => banner.forEach(onConfigureWithRecommendation)}
        onClose={() => void save(leave)}
        onConfigureHabit={onConfigureWithRecommendation}
        onDeselectHabit={onDeselectHabit}
        onSelectHabit={openHabitConfiguration}
        recommendedBy={recommendedBy}
        recommendedHabits={banner}
        shouldShowBackButton
        shouldShowRecommended={params?.shouldShowRecommended}
        showDoneButton={hasMaxHabits}
        showRecommendationBanner={hasNone}>
        <HealthStatsPrompt />
      </HabitSelectionPresentation>
      {bottomSheet}
    </>
  );
}
