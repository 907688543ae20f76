/*
 * Lets the member enter her weight in the dose check-in, or skip it. The weight form starts from
 * the latest known weight and hands its value to save, which moves the flow on only after the
 * update has succeeded. A failed weight is kept, so that the retry can send it again without the
 * form.
 */
import { View } from 'react-native';

import { LatestWeight } from '@/components/weight/LatestWeight';
import { WeightCheckInModalRenderer } from '@/components/weight/WeightCheckInModalRenderer';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { StepError } from './StepError';
import { StepHeader } from './StepHeader';
import { useStepFailure } from './useStepFailure';

interface WeightStepProps {
  /** Gets pounds. */
  onSaved: (weight: number) => void;
  onSkipped: () => void;
}

export function WeightStep({ onSaved, onSkipped }: WeightStepProps) {
  const styles = createStyles(useTheme());
  const { isPending, mutateAsync: saveWeight } = useUpdateUserCurrentWeight();
  // Holds the weight that was not saved, or null when there is no failure.
  const { failure: unsaved, fail, forget } = useStepFailure<number>('Your weight could not be saved.');
  async function save(weight: number) {
    // Takes the old error away before the new attempt, so it does not stay on screen while the
    // weight is being saved.
    forget();
    try {
      // The time is read at each attempt, so a retry is stored with the time of the retry.
      await saveWeight({ timestamp: Date.now(), value: weight });
    } catch {
      // Leaves here, so that onSaved is not called for a weight that was not stored.
      return fail(weight);
    }
    // Outside the try, so an error thrown by the caller's onSaved is not shown as a failed save.
    onSaved(weight);
  }
  // While the update is pending, Skip is disabled and the form knows that it is submitting. The
  // error is checked against null and not for being truthy, so a weight of 0 would still offer a
  // retry.
  return (
    <View style={styles.step}>
      <StepHeader
        rightAction={{
          buttonId: 'glp1DoseCheckIn.skipWeight',
          label: 'Skip',
          onPress: onSkipped,
          disabled: isPending,
        }}
        title="Update your weight"
      />
      <LatestWeight>
        {(previousValue) => (
          <WeightCheckInModalRenderer
            isSubmitting={isPending}
            onSubmit={save}
            previousValue={previousValue}
            showHeadline={false}
            submitButtonContainerStyle={styles.submit}
            submitButtonId="glp1DoseCheckIn.weightNext"
            submitTitle="Next"
          />
        )}
      </LatestWeight>
      {unsaved !== null && (
        <StepError buttonId="glp1DoseCheckIn.retryWeight" onRetry={() => void save(unsaved)} />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  step: { gap: spacing.m },
  submit: { alignSelf: 'stretch', width: 'auto' },
}));
