/*
 * Shows a bottom sheet that leads through dose, side effects, weight and recap, as far as
 * useDoseFlowSteps calls for them. The outer component decides whether there is anything to ask,
 * DoseSheet owns the window, and DoseFlow holds what the steps have saved. Saved answers travel up
 * through callbacks into a ref, and once the window has closed its content is queued as a
 * suggestion for the assistant. The dose has to be reported before the symptoms, because symptoms
 * without a saved dose are not passed on.
 */
import { useRef, useState } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import {
  DOSE_HELD_VALUE,
  DOSE_NOT_STARTED_VALUE,
  getDoseQuestion,
  getOptionLabel,
  getOptions,
  getSymptomLabels,
  getSymptomQuestion,
} from '@/data/glp1/glp1DoseAnswers';
import type { DoseFlowDevScenario } from '@/data/glp1/glp1DoseFlow';
import type { DoseStatus } from '@/data/glp1/log-guide/GLP1LogGuideSuggestion';
import { useGLP1GuideHabits } from '@/data/glp1/log-guide/useGLP1GuideHabits';
import { enqueueGLP1LogGuideSuggestion } from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
import { findGLP1SymptomResponse } from '@/data/glp1/useGLP1SymptomContext';
import { AnimateHeight } from '@/design-system/layout/AnimateHeight';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { useModalContentKeyboardAwareBottomInset } from '@/design-system/sheets/useModalContentKeyboardAwareBottomInset';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { getClientDate, getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { useCanShowInternalFeatures } from '@/lib/feature-flags/useCanShowInternalFeatures';
import { successHaptic } from '@/lib/haptics';

import { DoseFlowScenarios } from './dose-check-in/DoseFlowScenarios';
import { DoseStep } from './dose-check-in/DoseStep';
import { RecapStep } from './dose-check-in/RecapStep';
import { StepDots } from './dose-check-in/StepDots';
import { useDoseFlowSteps } from './dose-check-in/useDoseFlowSteps';
import { useSaveDose } from './dose-check-in/useSaveDose';
import { WeightStep } from './dose-check-in/WeightStep';
import { GLP1SymptomLogStep } from './GLP1SymptomLogStep';

interface GLP1DoseCheckInSheetProps {
  isVisible: boolean;
  checkIn: ConfiguredCheckIn | null;
  /** Among them is the answer that the dose may have. */
  todayResponses: readonly CheckInResponse[];
  /** A dose was saved. */
  onWidgetCheckInEvent: () => void;
  /**
   * Asks the parent to hide the sheet: after a swipe, a press on the backdrop, a removed dose or
   * the end of the flow.
   */
  onDismiss: () => void;
  /**
   * Comes later than `onDismiss`, when the window has closed.
   */
  onClosed: () => void;
  responseTimestamp?: number | null;
  retrospectiveDate?: string | null;
}

/**
 * What the assistant will be told. It lasts from the saving of a dose until the sheet has closed.
 */
interface SavedDose {
  status: DoseStatus;
  symptomLabels: string[];
}

/** Steps are of different heights. */
const STEP_TRANSITION = { duration: 220 };

/**
 * Every answer but the two constants counts as taken.
 */
const doseGuideStatus = (answer: number): DoseStatus =>
  answer === DOSE_HELD_VALUE ? 'held' : answer === DOSE_NOT_STARTED_VALUE ? 'not_started' : 'taken';

/** Asks for a dose and, once a week, for how the member feels and what she weighs. */
export function GLP1DoseCheckInSheet({ checkIn, ...props }: GLP1DoseCheckInSheetProps) {
  const question = checkIn && getDoseQuestion(checkIn);
  // Covers both no check-in at all and a check-in without a dose question.
  if (!question) return null;
  // The key gives another scheduled check-in a fresh sheet, so the step, the answers and the saved
  // dose of the former one do not carry over.
  return <DoseSheet key={checkIn.scheduledCheckInId} {...props} checkIn={checkIn} />;
}

function DoseSheet({
  isVisible,
  checkIn,
  onClosed,
  onDismiss,
  ...props
}: GLP1DoseCheckInSheetProps & { checkIn: ConfiguredCheckIn }) {
  // The day that the check-in belongs to, which need not be today.
  const day = getClientDate(checkIn.activeAt);
  const getHabits = useGLP1GuideHabits(day);
  const aboveKeyboard = useModalContentKeyboardAwareBottomInset({ isVisible });
  // A ref is enough, since the closing handler reads it and nothing on screen depends on it.
  const saved = useRef<SavedDose | null>(null);
  // The assistant may have a word to say, and would not open over this window.
  const onSheetClosed = () => {
    onClosed();
    if (!saved.current) return;
    // Worked out at closing and not at opening: a sheet for 18 June that is closed after midnight
    // is no longer about today.
    const isToday = day === getTodaysDateFormatted();
    enqueueGLP1LogGuideSuggestion({ kind: 'dose', isToday, habits: getHabits(), ...saved.current });
    // Cleared so that a later closing without a new dose queues nothing.
    saved.current = null;
  };
  return (
    <BottomSheetModal
      defaultPadding
      isVisible={isVisible}
      onBackdropPress={onDismiss}
      onClosed={onSheetClosed}
      onSwipeComplete={onDismiss}
      showTopSwipeBar>
      <Animated.View style={aboveKeyboard}>
        <AnimateHeight heightTransition={STEP_TRANSITION} hide={false}>
          <DoseFlow
            {...props}
            checkIn={checkIn}
            onDismiss={onDismiss}
            onDoseChange={(status) => {
              // A newly saved dose starts without symptoms. A null status makes the whole value
              // null, so a removed dose leaves nothing to queue.
              saved.current = status && { status, symptomLabels: [] };
            }}
            onSymptomsSaved={(symptomLabels) => {
              if (saved.current) saved.current = { ...saved.current, symptomLabels };
            }}
          />
        </AnimateHeight>
      </Animated.View>
    </BottomSheetModal>
  );
}

interface DoseFlowProps extends Pick<
  GLP1DoseCheckInSheetProps,
  'todayResponses' | 'onWidgetCheckInEvent' | 'onDismiss' | 'responseTimestamp' | 'retrospectiveDate'
> {
  checkIn: ConfiguredCheckIn;
  /** The dose was answered for anew; null when its answer was removed. */
  onDoseChange: (status: DoseStatus | null) => void;
  onSymptomsSaved: (labels: string[]) => void;
}

function DoseFlow({
  checkIn,
  todayResponses,
  responseTimestamp = null,
  retrospectiveDate = null,
  onWidgetCheckInEvent,
  onDismiss,
  onDoseChange,
  onSymptomsSaved,
}: DoseFlowProps) {
  const styles = createStyles(useTheme());
  const isInternal = useCanShowInternalFeatures();
  // The picker that changes this is drawn for internal users on the dose step; for others it stays
  // at 'live'.
  const [scenario, setScenario] = useState<DoseFlowDevScenario>('live');
  // Null means that no symptoms were saved in this flow, whereas an empty list is an answer. The
  // recap falls back on the stored symptoms for null alone.
  const [symptomLabels, setSymptomLabels] = useState<string[] | null>(null);
  const [savedWeight, setSavedWeight] = useState<number | null>(null);
  const doseQuestionId = getDoseQuestion(checkIn)?.id ?? '';
  const flow = useDoseFlowSteps({
    checkIn,
    doseQuestionId,
    isRetrospective: !!retrospectiveDate,
    scenario,
    onEnd: onDismiss,
  });
  const { next } = flow;
  // Saving and moving on are separate: `onSaved` passes the answer to the sheet and the parent,
  // while `onDone` goes to the next step. A removed answer closes the sheet instead.
  const dose = useSaveDose({
    checkIn,
    responses: todayResponses,
    responseTimestamp,
    onSaved(answer) {
      successHaptic();
      onDoseChange(doseGuideStatus(answer));
      onWidgetCheckInEvent();
    },
    onRemoved() {
      onDoseChange(null);
      onDismiss();
    },
    onDone: next,
  });
  // The labels are kept here for the recap and sent up for the assistant. Skipping the step, or
  // leaving it unchanged, does neither.
  const saveSymptoms = (labels: string[]) => {
    setSymptomLabels(labels);
    onSymptomsSaved(labels);
    next();
  };
  const saveWeight = (weight: number) => {
    setSavedWeight(weight);
    next();
  };

  const { checkInId, scheduledCheckInId } = checkIn;
  const symptomQuestion = getSymptomQuestion(checkIn);
  // Null when the check-in has no symptom question; the side effects step is drawn with a context
  // alone.
  const context = symptomQuestion && { checkInId, scheduledCheckInId, symptomQuestion };
  // An answer from before this flow, which the recap shows when the member saved no new one.
  const storedSymptoms = context ? findGLP1SymptomResponse(context, todayResponses) : null;
  // The key makes a new view for each step, so the fade plays again. The answers survive this
  // because they are held outside that view.
  return (
    <Animated.View entering={FadeIn.duration(150)} key={flow.step} style={styles.flow}>
      {isInternal && flow.step === 'dose' && <DoseFlowScenarios onSelect={setScenario} selected={scenario} />}
      {flow.step === 'dose' && (
        <DoseStep dose={dose} isWaiting={flow.isWaiting} retrospectiveDate={retrospectiveDate} />
      )}
      {flow.step === 'sideEffects' && context && (
        <GLP1SymptomLogStep
          context={context}
          day={getClientDate(checkIn.activeAt)}
          isActive
          onSaved={saveSymptoms}
          onSkipped={next}
          onUnchanged={next}
          variant="doseFlow"
        />
      )}
      {flow.step === 'weight' && <WeightStep onSaved={saveWeight} onSkipped={next} />}
      {flow.step === 'recap' && (
        <RecapStep
          doseLabel={getOptionLabel(getOptions(dose.question), dose.selected ?? 0)}
          doseQuestionId={doseQuestionId}
          history={flow.history}
          onDone={onDismiss}
          savedWeight={savedWeight}
          symptomLabels={
            symptomLabels ??
            (storedSymptoms && getSymptomLabels(storedSymptoms.answer, getOptions(symptomQuestion)))
          }
        />
      )}
      {flow.steps.length > 1 && <StepDots activeIndex={flow.index} totalSteps={flow.steps.length} />}
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ flow: { gap: spacing.m } }));
