import { View } from 'react-native';

import { OptionCard } from '@/components/programs/OptionCard';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { ALL_TARGETS } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { useMergedHabitRecommendations } from '@/data/habit-targets/habits-config-draft/useMergedHabitRecommendations';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';

import { FlowFooter } from './_components/FlowFooter';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';
import { describeTarget } from './_utils/describeTarget';

/** One for each ring. */
const HABIT_LOOPS = 3;

/** In the open program the member chooses her habits herself. */
export function ProgramChangeHabitSelection() {
  useNewScreenHeaderStyle('Habit Loops');
  const styles = createStyles(useTheme());
  const { next } = useProgramFlowRouter();
  const chosen = useHabitsConfigDraftStore(selectSelectedHabits);
  const recommended = useMergedHabitRecommendations();
  const count = Object.keys(chosen).length;
  const toggle = (metric: SupportedTargetMetricType) => {
    const { deselectHabit, selectHabit } = useHabitsConfigDraftStore.getState();
    if (metric in chosen) deselectHabit(metric);
    else if (count < HABIT_LOOPS) selectHabit(metric, recommended[metric]);
    else Toast.show({ text1: 'You have three habit loops. Take one away to add another.' });
  };
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <Body color="secondary">
          Choose three habits to follow each day. You can change them at any time.
        </Body>
        {ALL_TARGETS.map((metric) => (
          <OptionCard
            accessibilityRole="checkbox"
            description={describeTarget(metric, chosen[metric] ?? recommended[metric])}
            isSelected={metric in chosen}
            key={metric}
            onPress={() => toggle(metric)}
            optionId={`habitLoop.${metric}`}
            title={METRIC_NAME_MAPPING[metric]}
          />
        ))}
      </TideraScrollView>
      <FlowFooter
        buttonId="targets.button"
        disabled={count < HABIT_LOOPS}
        onPress={next}
        title={count < HABIT_LOOPS ? `${count} of ${HABIT_LOOPS} chosen` : 'Continue'}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { gap: spacing.sm, padding: spacing.m },
}));
