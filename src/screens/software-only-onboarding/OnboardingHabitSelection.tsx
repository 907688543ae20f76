/*
 * Lets the member pick habits, with recommended targets or through a sheet, and then ends the
 * onboarding. Stored configurations and recommended targets are combined into habit states, from
 * which the selection actions work. Accepting a recommendation or removing a habit goes straight
 * to a mutation; selecting one opens the configuration sheet instead. The button at the end
 * therefore has nothing left to save and only tells the machine to go on.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HabitSelectionPresentation } from '@/components/habits/HabitSelectionPresentation';
import { RECOMMENDED_HABITS } from '@/components/habits/HabitsSelectionSection';
import { tellNotSaved } from '@/components/habits/tellNotSaved';
import { useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { useHabitSelectionActions } from '@/components/habits/useHabitSelectionActions';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { isAvailableTarget, RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import { useConfigureHabit } from '@/data/habit-targets/useConfigureHabit';
import { useHabitConfigs } from '@/data/habit-targets/useHabitConfigs';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import { useRemoveHabit } from '@/data/habit-targets/useRemoveHabit';
import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';
import { Loaded } from '@/design-system/layout/Loaded';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { OnboardingHabitConfigurationBottomSheet } from './_components/OnboardingHabitConfigurationBottomSheet';
import { OnboardingHeader } from './_components/OnboardingHeader';

/**
 * One shared object, so that the fallback keeps its identity between renders; a literal in the
 * component would be a new value each time for whatever compares it.
 */
const NONE = {};
const COACH_RECOMMENDED = new Set(RECOMMENDED_HABITS);

/** Lets a new member choose three habits. Each choice is stored at once. */
export function OnboardingHabitSelection() {
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  const machine = useOnboardingMachine();
  const habits = useHabitConfigs();
  const { data: configurations = NONE } = habits;
  // The built-in mapping stands in while there are no recommendations, also after they failed to
  // load. Waiting for them counts as loading below, but their failure doesn't: only the habits
  // themselves can make the screen fail.
  const { data: recommendations = RECOMMENDED_TARGET_MAPPING, isPending: areTargetsAwaited } =
    useHabitRecommendations();
  const habitStates = useHabitRingStates({ configurations, recommendations });
  const { mutateAsync: configureHabit } = useConfigureHabit();
  const { mutateAsync: removeHabit } = useRemoveHabit();
  const { hasMaxHabits, onConfigureWithRecommendation, onDeselectHabit } = useHabitSelectionActions(
    habitStates,
    {
      configurations,
      // The mutation isn't awaited, so a failure has to be caught here and told to the member, or
      // it would be an unhandled rejection.
      setHabit: (metric, target) => void configureHabit({ metric, target }).catch(() => tellNotSaved()),
      removeHabit: (metric) => void removeHabit({ metric }).catch(() => tellNotSaved('removing habit')),
    },
  );
  // Kept apart from the sheet's visibility: closing only hides the sheet, and the metric is
  // cleared on dismissal, so the sheet doesn't lose its content while it is still closing.
  const [metricType, setMetricType] = useState<SupportedTargetMetricType>();
  const [isSheetVisible, setIsSheetVisible] = useState(false);

  // Sends two events in this order: the onboarding is first marked as finished, then the machine
  // is moved on. Without a machine both do nothing.
  const finish = () => {
    machine?.send({ type: 'FINISHED_ONBOARDING' });
    machine?.send({ type: 'NEXT' });
  };
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <OnboardingHeader headerId="onboardingHabitSelection" hideBackButton title="Habit Loops" />
      <Loaded
        failure="Your habits could not be loaded"
        of={{ ...habits, isPending: habits.isPending || areTargetsAwaited }}>
        {() => (
          <HabitSelectionPresentation
            canAddMoreHabits={!hasMaxHabits}
            coachRecommendedHabits={COACH_RECOMMENDED}
            habitStates={habitStates}
            onAcceptRecommendations={() => RECOMMENDED_HABITS.forEach(onConfigureWithRecommendation)}
            onClose={finish}
            onConfigureHabit={onConfigureWithRecommendation}
            onDeselectHabit={onDeselectHabit}
            onSelectHabit={(metric) => {
              // A metric without an available target leaves the sheet closed, since there would be
              // nothing to configure.
              if (!isAvailableTarget(metric)) return;
              // Set together with the visibility, so the sheet opens with its metric already
              // known.
              setMetricType(metric);
              setIsSheetVisible(true);
            }}
            recommendedHabits={RECOMMENDED_HABITS}
            showDoneButton
            showRecommendationBanner={Object.keys(configurations).length === 0}
            submitButtonLabel="continue"
          />
        )}
      </Loaded>
      <OnboardingHabitConfigurationBottomSheet
        isVisible={isSheetVisible}
        metricType={metricType}
        onClose={() => setIsSheetVisible(false)}
        onDismiss={() => setMetricType(undefined)}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
