import { View } from 'react-native';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { GLP1SymptomContext } from '@/data/glp1/useGLP1SymptomContext';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { NoteInput } from '@/design-system/inputs/NoteInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { StepError } from './dose-check-in/StepError';
import { StepHeader } from './dose-check-in/StepHeader';
import { SymptomChip } from './SymptomChip';
import { useSymptomForm } from './useSymptomForm';

interface GLP1SymptomLogStepProps {
  /** As a step of the dose check-in it can be skipped. */
  variant: 'doseFlow' | 'standalone';
  context: GLP1SymptomContext;
  /** The answer to change; null gives a new one. */
  existingResponse: CheckInResponse | null;
  isActive: boolean;
  title?: string;
  saveLabel?: string;
  /** The moment for which a new answer counts; that of saving when absent. */
  submittedAt?: number;
  isFinalStep?: boolean;
  onSaved: (labels: string[]) => void;
  onUnchanged: () => void;
  onSkipped?: () => void;
}

/** Asks how the member feels on her medication. */
export function GLP1SymptomLogStep({
  variant,
  title = 'How are you feeling?',
  saveLabel = 'Save',
  isFinalStep = false,
  onSkipped,
  ...rest
}: GLP1SymptomLogStepProps) {
  const styles = createStyles(useTheme());
  const form = useSymptomForm(rest);
  const isInFlow = variant === 'doseFlow';
  const nextLabel = form.hasSymptoms ? 'Next' : 'Nothing to report → Next';
  const skip = () => {
    form.forgetFailure();
    onSkipped?.();
  };
  return (
    <View style={styles.step}>
      <StepHeader
        rightAction={
          isInFlow
            ? {
                buttonId: 'glp1DoseCheckIn.skipSideEffects',
                label: 'Skip',
                onPress: skip,
                disabled: form.isSaving,
              }
            : undefined
        }
        title={title}
      />
      <View style={styles.chips}>
        {form.options.map((option) => (
          <SymptomChip
            disabled={form.isSaving}
            key={option.value}
            onPress={() => form.toggle(option.value)}
            option={option}
            selected={form.selection.includes(option.value)}
          />
        ))}
      </View>
      {form.hasNote && (
        <NoteInput
          accessibilityLabel="Note"
          onChangeText={form.changeNote}
          placeholder="Add a note"
          value={form.note}
        />
      )}
      {form.isFailed && (
        <StepError
          buttonId={isInFlow ? 'glp1DoseCheckIn.retrySideEffects' : 'glp1SymptomLog.retrySave'}
          onRetry={form.save}
        />
      )}
      <TideraButton
        buttonId={isInFlow ? 'glp1DoseCheckIn.sideEffectsNext' : 'glp1SymptomLog.save'}
        disabled={form.isSaving}
        onPress={form.save}
        title={isInFlow ? (isFinalStep ? 'Save' : nextLabel) : saveLabel}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  step: { gap: spacing.m },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s },
}));
