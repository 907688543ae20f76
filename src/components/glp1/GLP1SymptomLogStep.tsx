/*
 * Asks for symptoms and an optional note, either as a step of the dose check-in or on its own. The
 * outer component first settles which answer is being changed: the one it was given, or the one
 * found for the day. Only then does it mount the question, whose state and saving live in
 * useSymptomForm. While the day's answers are loading or have failed to load, a header and the
 * load state stand in for the form.
 */
import { View } from 'react-native';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { findGLP1SymptomResponse, type GLP1SymptomContext } from '@/data/glp1/useGLP1SymptomContext';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { NoteInput } from '@/design-system/inputs/NoteInput';
import { Loaded } from '@/design-system/layout/Loaded';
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
  /** An older answer to change. Without one the question is for `day`, and changes the answer that this has. */
  existingResponse?: CheckInResponse;
  isActive: boolean;
  title?: string;
  saveLabel?: string;
  /** "yyyy-MM-dd" */
  day: string;
  isFinalStep?: boolean;
  /**
   * Gets the labels of the saved answer; onUnchanged takes its place when there was nothing new to
   * save.
   */
  onSaved: (labels: string[]) => void;
  onUnchanged: () => void;
  onSkipped?: () => void;
}

const TITLE = 'How are you feeling?';
/**
 * The wrapper keeps the press event away from the callback and makes a missing callback do
 * nothing.
 */
const skipAction = (onPress?: () => void, disabled = false) => ({
  buttonId: 'glp1DoseCheckIn.skipSideEffects',
  label: 'Skip',
  onPress: () => onPress?.(),
  disabled,
});

/** Asks how the member feels on her medication. An empty form over an answer that she has given would take it away. */
export function GLP1SymptomLogStep(props: GLP1SymptomLogStepProps) {
  const styles = createStyles(useTheme());
  const { context, day, existingResponse, onSkipped, title = TITLE, variant } = props;
  // Stays above the returns below, since React needs the same hooks in the same order on each
  // render, also when an existing response makes this result unneeded.
  const answers = useCheckInResponsesForClientDate(day);
  // An answer that was handed in needs no lookup, so editing does not wait for the answers of the
  // day.
  if (existingResponse) return <SymptomQuestion {...props} existingResponse={existingResponse} />;
  if (!answers.isPending && !answers.isLoadingError)
    return <SymptomQuestion {...props} existingResponse={findGLP1SymptomResponse(context, answers.data)} />;
  // In the dose check-in Skip is offered here too, so answers that do not load cannot hold up the
  // rest of the flow.
  return (
    <View style={styles.step}>
      <StepHeader rightAction={variant === 'doseFlow' ? skipAction(onSkipped) : undefined} title={title} />
      <Loaded failure="Your answers could not be loaded" of={answers}>
        {() => null}
      </Loaded>
    </View>
  );
}

interface SymptomQuestionProps extends Omit<GLP1SymptomLogStepProps, 'existingResponse'> {
  /**
   * Required here, unlike in the outer props: null says that the day was looked up and has no
   * answer, which is different from not knowing yet.
   */
  existingResponse: CheckInResponse | null;
}

function SymptomQuestion({
  variant,
  title = TITLE,
  saveLabel = 'Save',
  isFinalStep = false,
  onSkipped,
  ...rest
}: SymptomQuestionProps) {
  const styles = createStyles(useTheme());
  // The rest holds what the form needs: the context, the day, the existing response, isActive and
  // the two callbacks for the outcome.
  const form = useSymptomForm(rest);
  const isInFlow = variant === 'doseFlow';
  const nextLabel = form.hasSymptoms ? 'Next' : 'Nothing to report → Next';
  // Drops the failed save before leaving, so its error does not remain with the step. Skip is
  // disabled during a save, so the two cannot run into each other.
  const skip = () => {
    form.forgetFailure();
    onSkipped?.();
  };
  // The retry calls the same save as the main button, so it sends what the form holds at that
  // moment. In the flow the last step says "Save" whatever is ticked; earlier steps say "Next", or
  // that there is nothing to report.
  return (
    <View style={styles.step}>
      <StepHeader rightAction={isInFlow ? skipAction(skip, form.isSaving) : undefined} title={title} />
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
