/*
 * Presents the chosen program with its habits and check-ins, and turns it into a draft when the
 * member goes on. The starting targets are computed from the definition, the recommendations and
 * the coach's values; the same result is drawn as cards and handed to the draft store. Without a
 * run nothing is drawn, and without a definition a small component shows either the loading state
 * or a retry.
 */
import { View } from 'react-native';

import { HabitMetricCard } from '@/components/habits/HabitMetricCard';
import { useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { FlowFooter } from '@/components/programs/FlowFooter';
import { RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import { useHabitsConfigDraftStore } from '@/data/habit-targets/habits-config-draft/store';
import { listTargets } from '@/data/habit-targets/listTargets';
import { useHabitRecommendations } from '@/data/habit-targets/useHabitRecommendations';
import {
  getCoachTargets,
  computeInitialHabitTargetValues,
} from '@/data/programs/computeInitialHabitTargetValues';
import { useProgramDefinition, useProgramDefinitions } from '@/data/programs/useProgramDefinitions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';
import { Title3 } from '@/design-system/typography/Title3';

import { ProgramCheckInsSection } from './_components/ProgramCheckInsSection';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';
import { takeUpHabitChanges } from './_data/useUnfinishedProgram';

/**
 * Kept outside the component so that it is one and the same object on every render; an inline
 * literal would be a new one each time.
 */
const NOTHING_CHOSEN = {};

/** What the chosen program is about and what it brings along. */
export function ProgramPreviewScreen() {
  useNewScreenHeaderStyle('Program Preview');
  const styles = createStyles(useTheme());
  const { run, next } = useProgramFlowRouter();
  const { data: definition } = useProgramDefinition(run?.programType);
  // The standard targets stand in as long as there is no answer, whether it is still loading or
  // has failed. When the recommendations arrive, the targets below are computed anew.
  const { data: recommended = RECOMMENDED_TARGET_MAPPING } = useHabitRecommendations();
  const states = useHabitRingStates({ configurations: NOTHING_CHOSEN, recommendations: recommended });
  // The hooks above cope with a missing run, since they must be called on each render. Only from
  // here on may the code rely on run, and after the next line on definition.
  if (!run) return null;
  if (!definition) return <ProgramNotReady />;

  const coachProvidedValues = getCoachTargets(run.coachRecommendations);
  // Computed once for both uses, so the targets on the cards are the ones that the draft starts
  // with.
  const seedHabits = computeInitialHabitTargetValues(definition, recommended, coachProvidedValues);
  // The order counts: the draft is started with its seeds, then takeUpHabitChanges runs for the
  // same program, and only then does the flow move on, so the next screen finds the draft in
  // place.
  const configure = () => {
    // The store is read at the moment of the press, without subscribing the screen to a draft that
    // it doesn't show.
    useHabitsConfigDraftStore.getState().startProgramChange(run.programType, {
      seedHabits,
      coachProvidedValues,
      recommendedBy: run.recommendedBy,
    });
    takeUpHabitChanges(run.programType);
    next();
  };
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content} flashScrollIndicatorsOnMount={false}>
        <View style={styles.title}>
          <TideraCommunityIcon color="interactiveTint" name={definition.icon} size={24} />
          <Title2 accessibilityRole="header">{definition.title}</Title2>
        </View>
        {definition.longDescription.split('\n\n').map((paragraph) => (
          <Body color="secondary" key={paragraph}>
            {paragraph}
          </Body>
        ))}
        <Title3 accessibilityRole="header" style={styles.heading}>
          Habit Loops
        </Title3>
        <View>
          {listTargets(seedHabits).map(({ metricType, targetValue }) => {
            // A metric without a ring state gets no card. Otherwise the state, computed with
            // nothing chosen, is marked active and given the seeded target. As targetValue is
            // written after the spread, a state with 8000 and a seed of 10000 shows 10000.
            const state = states[metricType];
            return (
              state && (
                <HabitMetricCard
                  canAddMoreHabits
                  hideSelectionButton
                  key={metricType}
                  metricState={{ ...state, isActive: true, targetValue }}
                  metricType={metricType}
                  showGoalLine={false}
                />
              )
            );
          })}
        </View>
        <ProgramCheckInsSection programType={run.programType} />
      </TideraScrollView>
      <FlowFooter buttonId="programPreview.doneButton" onPress={configure} title="Configure Program" />
    </View>
  );
}

/**
 * Stands in while the definition is missing. Once loading is over, it shows the notice whatever
 * the reason, so a finished load that lacks this program ends here too.
 */
function ProgramNotReady() {
  const { isLoading, refetch } = useProgramDefinitions();
  if (isLoading) return <LoadingIndicator />;
  // The promise of the refetch is dropped with void, as nothing here waits for it.
  return (
    <ScreenNotice
      button={{ buttonId: 'programPreview.retry', title: 'Try again', onPress: () => void refetch() }}
      message="Check your connection and try again."
      title="The program could not be loaded"
    />
  );
}

/**
 * The shared page padding is spread first, so the gap set after it holds.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.m },
  title: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  heading: { marginTop: spacing.s },
}));
