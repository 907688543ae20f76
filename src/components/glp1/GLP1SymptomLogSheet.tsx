/*
 * Shows the symptom form in a bottom sheet and decides what follows once the sheet is gone. The
 * symptom context is asked for while the sheet is visible; until it is there, a loading view or a
 * notice with a retry takes the place of the form. A save keeps its labels in a ref, dismisses the
 * sheet and shows a toast, and the sheet's onClosed later turns those labels into a suggestion.
 * The suggestion therefore depends on that order: save, dismiss, closed.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { enqueueGLP1LogGuideSuggestion } from '@/data/glp1/log-guide/useGLP1LogGuideSuggestionStore';
import { useGLP1SymptomContext } from '@/data/glp1/useGLP1SymptomContext';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { useModalContentKeyboardAwareBottomInset } from '@/design-system/sheets/useModalContentKeyboardAwareBottomInset';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Body } from '@/design-system/typography/Body';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { StepHeader } from './dose-check-in/StepHeader';
import { GLP1SymptomLogStep } from './GLP1SymptomLogStep';

/** An older answer to change. */
export interface GLP1SymptomEditTarget {
  /**
   * Handed to the form as the answer to change; its presence also switches the title and the
   * button label, and keeps the save from leading to a suggestion.
   */
  response: CheckInResponse;
  /** The day under which the history lists it. */
  dateLabel: string;
}

interface GLP1SymptomLogSheetProps {
  isVisible: boolean;
  editTarget?: GLP1SymptomEditTarget | null;
  onDismiss: () => void;
}

const TOAST_DELAY_MS = 300;

/** Takes how the member feels, at any time, or changes what she said before. */
export function GLP1SymptomLogSheet({ isVisible, editTarget = null, onDismiss }: GLP1SymptomLogSheetProps) {
  const aboveKeyboard = useModalContentKeyboardAwareBottomInset({ isVisible });
  const { context, isError, isFetching, isLoading, refetch } = useGLP1SymptomContext({ enabled: isVisible });
  // A page that stays open over midnight still asks for its day.
  const today = useTodaysDateStr();
  // Labels of a new answer, kept from the save until the sheet has closed; null means that there
  // is nothing to suggest. A ref is enough, since nothing on screen depends on it.
  const newLabels = useRef<string[] | null>(null);

  // Ends both a save and a press on save that changed nothing, so the member sees the same toast
  // in either case. A swipe or a press on the backdrop calls onDismiss directly and shows none.
  const close = () => {
    onDismiss();
    Toast.show({ text1: 'Symptoms saved', delay: TOAST_DELAY_MS });
  };
  const onSaved = (labels: string[]) => {
    // A changed older answer leaves the ref at null, so closing after an edit queues no
    // suggestion. An empty list is still stored and does count as a new answer.
    if (!editTarget) newLabels.current = labels;
    close();
  };
  // The assistant may answer, and would not open over this window.
  const onClosed = () => {
    const labels = newLabels.current;
    // Emptied before use, so that a later opening which is closed without a save does not queue
    // the same labels again.
    newLabels.current = null;
    if (labels) enqueueGLP1LogGuideSuggestion({ kind: 'symptom', labels });
  };
  // Shared by both notices: while a fetch runs, their button is disabled and cannot start another.
  const retry = { isRetrying: isFetching, onRetry: () => void refetch() };
  // The context is checked first, so a form that is already shown stays when a later fetch fails.
  // The last branch is left for a load that ended without an error and without a context. For an
  // edit the date label is put in lower case: "Yesterday" gives the title "Edit yesterday".
  return (
    <BottomSheetModal
      defaultPadding
      isVisible={isVisible}
      onBackdropPress={onDismiss}
      onClosed={onClosed}
      onSwipeComplete={onDismiss}
      showTopSwipeBar>
      <Animated.View style={aboveKeyboard}>
        {context ? (
          <GLP1SymptomLogStep
            context={context}
            day={today}
            existingResponse={editTarget?.response}
            isActive={isVisible}
            onSaved={onSaved}
            onUnchanged={close}
            saveLabel={editTarget ? 'Save changes' : undefined}
            title={editTarget ? `Edit ${editTarget.dateLabel.toLowerCase()}` : undefined}
            variant="standalone"
          />
        ) : isLoading ? (
          <Loading />
        ) : isError ? (
          <Notice
            {...retry}
            buttonId="glp1SymptomLog.retryLoad"
            message="Check your connection and try again."
            title="Couldn't load symptoms"
          />
        ) : (
          <Notice
            {...retry}
            buttonId="glp1SymptomLog.retryUnavailable"
            message="We couldn't find your GLP-1 symptom check-in."
            title="Symptoms aren't available right now"
          />
        )}
      </Animated.View>
    </BottomSheetModal>
  );
}

function Loading() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.notice}>
      <StepHeader title="How are you feeling?" />
      <LoadingIndicator />
      <Body color="secondary" style={styles.centred}>
        Loading symptom options…
      </Body>
    </View>
  );
}

interface NoticeProps {
  title: string;
  message: string;
  buttonId: string;
  isRetrying: boolean;
  onRetry: () => void;
}

function Notice({ title, message, buttonId, isRetrying, onRetry }: NoticeProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.notice}>
      <StepHeader title={title} />
      <Body color="secondary">{message}</Body>
      <TideraButton buttonId={buttonId} disabled={isRetrying} onPress={onRetry} title="Try again" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  notice: { gap: spacing.m },
  centred: { textAlign: 'center' },
}));
