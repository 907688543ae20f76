/*
 * Shows the new target, and the loop that steps back if there is one, and writes the change once
 * the member confirms. The metric, target and outgoing habit come from the flow context; the
 * habits query only supplies the details of the outgoing card. Success brings a toast and closes
 * the whole flow, while failure leaves the screen open with the choices intact for another
 * attempt.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { FlowFooter } from '@/components/programs/FlowFooter';
import { HabitTargetsCard } from '@/components/programs/HabitTargetsCard';
import { METRIC_NAME_MAPPING } from '@/data/habit-targets/habitMetricTexts';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useReplaceHabit } from '@/data/recommendations/useReplaceHabit';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Title3 } from '@/design-system/typography/Title3';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useNewHabit } from './_data/newHabitContext';

/** Shows the exchange before it is made. */
export function ReviewAndConfirm() {
  useNewScreenHeaderStyle('Review Changes');
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { isHabitLoop, newMetricType, replaced, target } = useNewHabit();
  const habits = useHabits({ includeAll: true });
  const { mutateAsync: replaceHabit, isPending } = useReplaceHabit();
  // A new habit without a ring needs a loop to replace, while one that already has a ring needs
  // none. In any other state there is no complete change to show or confirm.
  if (!newMetricType || !(replaced || isHabitLoop)) return null;

  async function confirm() {
    // The check above does not narrow the type inside this hoisted function, so it is repeated
    // here for the compiler.
    if (!newMetricType) return;
    posthogCapture('New Habit Recommendation - Confirm Changes', {
      newMetricType,
      metricTypeToRemove: replaced,
      newTargetValue: target,
    });
    try {
      // Awaited, so that the toast and the closing follow only a finished change. The result names
      // the habit that was replaced, if any, and decides the wording below.
      const outgoing = await replaceHabit({
        newMetricType,
        newTargetValue: target,
        metricTypeToReplace: replaced,
      });
      const name = METRIC_NAME_MAPPING[newMetricType];
      // With an outgoing habit the toast reads "Replaced X with Y". Without one it reads "Changed
      // Y" if the habit had a ring when the flow opened, or "Added Y" if it had none.
      Toast.show({
        text1: 'Habit loop updated',
        text2: outgoing
          ? `Replaced ${METRIC_NAME_MAPPING[outgoing]} with ${name}`
          : `${isHabitLoop ? 'Changed' : 'Added'} ${name}`,
      });
      // Going back on the parent closes the flow as a whole; on this navigator it would only
      // return to the previous step.
      navigation.getParent()?.goBack();
    } catch (error) {
      // The error is logged and not thrown on, since the button discards the promise. The flow
      // stays open, and the button is enabled again once the mutation is no longer pending.
      logger.error('Failed to update habit loops in new habit recommendation flow', { error });
      Toast.show({ type: 'error', text1: 'Failed to update habit loop', text2: 'Please try again' });
    }
  }
  // The second section appears only with an outgoing habit. Its card waits for the habits to load,
  // but the confirm button does not.
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        <Title3 accessibilityRole="header">{isHabitLoop ? 'Habit Loop' : 'New Habit Loop'}</Title3>
        <HabitTargetsCard habits={[{ metricType: newMetricType, targetValue: target }]} />
        {replaced && (
          <>
            <Title3 accessibilityRole="header">Tracked in the Background</Title3>
            <Loaded failure="Your habits could not be loaded" isSmall of={habits}>
              {(loops) => (
                <HabitTargetsCard habits={loops.filter(({ metricType }) => metricType === replaced)} />
              )}
            </Loaded>
          </>
        )}
      </TideraScrollView>
      <FlowFooter
        buttonId="newHabitReview.confirmButton"
        disabled={isPending}
        onPress={() => void confirm()}
        title={isPending ? 'Saving...' : 'Confirm'}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.m },
}));
