import { useRoute } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useMemo, useState } from 'react';

import { HabitSelectionPresentation } from '@/components/habits/HabitSelectionPresentation';
import { RECOMMENDED_HABITS } from '@/components/habits/HabitsSelectionSection';
import { tellNotSaved } from '@/components/habits/tellNotSaved';
import { type HabitRingStates, useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { useHabitSelectionActions } from '@/components/habits/useHabitSelectionActions';
import { useHabitSelectionConfigurationBottomSheet } from '@/components/habits/useHabitSelectionConfigurationBottomSheet';
import { HealthStatsPrompt } from '@/components/programs/HealthStatsPrompt';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { type HabitTarget, hasRing, RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import {
  selectHasUnsavedChanges,
  selectPendingProgramType,
  selectRecommendedBy,
  selectRecommendedHabits,
  selectIsTouched,
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { parseHabitTargets } from '@/data/habit-targets/TargetPerMetric';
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
 * habits as they are now: those that the phone knows can be older than a new program. They serve when the others cannot
 * be had. Until the member changes something, it follows newer ones. A change that could not be saved after its screen
 * had closed is taken up again.
 */
function useHabitEdit() {
  const [today] = useState(getTodaysDateFormatted);
  const [isOwn] = useState(() => !selectPendingProgramType(useHabitsConfigDraftStore.getState()));
  const isSaving = useHabitsConfigDraftStore((state) => state.isSaving);
  const isTakenUp = useHabitsConfigDraftStore(selectIsTouched);
  const {
    data: habits,
    failureCount,
    isFetchedAfterMount,
    isLoadingError,
    refetch,
  } = useHabits({
    date: today,
    isFresh: true,
  });
  // Once open, a change stays so, whatever is read or saved later.
  const [isOpen, setIsOpen] = useState(false);
  const isCurrent = isFetchedAfterMount || failureCount > 0;
  const canOpen = !isSaving && habits !== undefined && (isCurrent || isTakenUp);
  if (!isOpen && canOpen) setIsOpen(true);
  // Before the first frame, which would otherwise show a member without habits.
  useLayoutEffect(() => {
    if (!isOwn || !isOpen || !habits) return;
    const draft = useHabitsConfigDraftStore.getState();
    if (!draft.isSaving && !selectIsTouched(draft))
      draft.startHabitEdit({ currentHabits: parseHabitTargets(habits) });
  }, [habits, isOpen, isOwn]);
  useEffect(() => {
    if (!isOwn || !isOpen) return;
    return () => {
      const { isSaving: goesOn, reset } = useHabitsConfigDraftStore.getState();
      if (!goesOn) reset();
    };
  }, [isOpen, isOwn]);
  // What she accepts is the target that is recommended to her. The usual one takes its place only without an answer.
  const { isPending: areTargetsAwaited } = useHabitRecommendations();
  const { isPending: areOwnTargetsAwaited } = useHabits({ includeAll: true });
  const isReady = !areTargetsAwaited && !areOwnTargetsAwaited && (!isOwn || isOpen);
  return {
    data: undefined,
    isPending: !isReady && !isLoadingError,
    isLoadingError: !isReady && isLoadingError,
    refetch,
  };
}

/** A habit that the member follows without a ring keeps her target when it gets one, so its card shows that. */
function withOwnTargets(states: HabitRingStates, habits: readonly HabitTarget[] = []): HabitRingStates {
  const shown = { ...states };
  for (const { metricType, priority, targetValue } of habits)
    if (!hasRing(priority) && !states[metricType].isActive)
      shown[metricType] = { ...states[metricType], targetValue };
  return shown;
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
  const { data: habits } = useHabits({ includeAll: true });
  const shownStates = useMemo(() => withOwnTargets(habitStates, habits), [habitStates, habits]);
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
        habitStates={shownStates}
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
