/*
 * Lets the member adjust the target of the habit held in the shared flow context, then leads on to
 * the review. The selector writes each change to the context, and the card above reads it back
 * from there, so both show the same number. Nothing is saved here: the next screen takes the
 * target from the same context.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { GoalSelector } from '@/components/habits/GoalSelector';
import { HabitMetricCard } from '@/components/habits/HabitMetricCard';
import { useHabitRingStates } from '@/components/habits/useHabitRingStates';
import { FlowFooter } from '@/components/programs/FlowFooter';
import { RECOMMENDED_TARGET_MAPPING } from '@/data/habit-targets/habitMetrics';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useNewHabit } from './_data/newHabitContext';

/**
 * Kept outside the component so that the hook receives the same object on every render; a literal
 * in the call would be a new one each time.
 */
const NOTHING_CHOSEN = {};

/** The member sets the target of the new habit. */
export function ConfigureNewHabit() {
  useNewScreenHeaderStyle('Configure New Habit');
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const { isHabitLoop, newMetricType, replaced, target, setTarget } = useNewHabit();
  // No configured targets are passed in, only the recommended ones. The card below overrides the
  // target in the result with the one from the context, so a change in the selector shows at once.
  const states = useHabitRingStates({
    configurations: NOTHING_CHOSEN,
    recommendations: RECOMMENDED_TARGET_MAPPING,
  });
  // Without a metric there is nothing to configure and the screen stays empty. The check has to
  // come after the hooks, which must run in the same order on every render.
  if (!newMetricType) return null;
  const goOn = () => {
    // The metric to remove is undefined when the habit already has a ring, since the provider then
    // withholds it.
    posthogCapture('New Habit Recommendation - Continue to Review', {
      newMetricType,
      metricTypeToRemove: replaced,
      targetValue: target,
    });
    navigate('ReviewAndConfirm');
  };
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <Body color="secondary">
          Set a target for your {isHabitLoop ? '' : 'new '}
          <Body color="interactive" fontWeight="600">
            {METRIC_NAME_MAPPING[newMetricType]}
          </Body>{' '}
          habit loop.
        </Body>
        <HabitMetricCard
          canAddMoreHabits
          hideSelectionButton
          metricState={{ ...states[newMetricType], targetValue: target }}
          metricType={newMetricType}
        />
        <Title3 accessibilityRole="header">Configure Target</Title3>
        <GoalSelector metricType={newMetricType} onUpdate={setTarget} value={target} />
      </TideraScrollView>
      <FlowFooter buttonId="newHabitConfigure.continueButton" onPress={goOn} title="Continue" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.m },
}));
