/*
 * A bottom sheet in which the member writes a suggestion, which is then sent as two analytics
 * events: a survey response and an event of the app's own. The draft and the sending flag live
 * here, while the parent decides whether the sheet is visible. A successful submit does not close
 * the sheet by itself: that happens when the thank-you dialog is confirmed. Backdrop and swipe
 * both go through one close function, which protects a draft from being lost unasked.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { POSTHOG_CHECK_IN_SUGGESTION_SURVEY_ID } from '@/constants/environment';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { NoteInput } from '@/design-system/inputs/NoteInput';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { useModalContentKeyboardAwareBottomInset } from '@/design-system/sheets/useModalContentKeyboardAwareBottomInset';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';
import { logger } from '@/lib/instrumentation/logger';
import { posthog } from '@/lib/posthog/posthog';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { delay } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';

/**
 * Milliseconds that the button reads "Submitting..." before anything is sent.
 */
const SENDING_MS = 750;

interface CheckInSuggestionModalProps {
  isVisible: boolean;
  /**
   * Called whenever the sheet should close, both after a discard and after the thanks; the parent
   * must then set isVisible to false.
   */
  onDismiss: () => void;
  /** The member has read the thanks. */
  onSubmitSuccess: () => void;
}

/** Takes one suggestion in the member's own words. */
export function CheckInSuggestionModal({
  isVisible,
  onDismiss,
  onSubmitSuccess,
}: CheckInSuggestionModalProps) {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const aboveKeyboard = useModalContentKeyboardAwareBottomInset({ isVisible });
  const [text, setText] = useState('');
  const [isSubmitting, setIsSubmitting] = useState(false);
  // The trimmed text decides whether there is something to send or to lose, so a draft of spaces
  // alone keeps Submit disabled and closes without a question.
  const suggestion = text.trim();
  // Tied to isVisible because the component can stay mounted while hidden; the event marks each
  // opening, not each keystroke.
  useEffect(() => {
    if (isVisible) posthogCapture('Check In Suggestion Modal Opened');
  }, [isVisible]);

  // Clears the draft as well, since the state would otherwise outlive the closed sheet and
  // reappear at the next opening.
  const leave = () => {
    setText('');
    onDismiss();
  };
  // Three cases: ignored while sending, immediate when there is no real text, and otherwise only
  // after the member confirms the discard. "Keep Writing" has no handler, so the draft stays as it
  // was.
  const close = () => {
    if (isSubmitting) return;
    if (!suggestion) return leave();
    alert('Discard suggestion?', 'Your suggestion will be lost if you close this now.', [
      { text: 'Keep Writing', style: 'cancel' },
      { text: 'Discard', style: 'destructive', onPress: leave },
    ]);
  };
  async function submit() {
    // Disables the button and blocks close during the wait, so a second press cannot send the
    // suggestion twice.
    setIsSubmitting(true);
    try {
      await delay(SENDING_MS);
      posthog.capture('survey sent', {
        $survey_id: POSTHOG_CHECK_IN_SUGGESTION_SURVEY_ID || undefined,
        $survey_response: text,
      });
      // Carries the trimmed text and its length: " Stretching " is recorded as "Stretching" with
      // length 10.
      posthogCapture('Check In Suggestion Submitted', {
        suggestion,
        suggestionLength: suggestion.length,
        timestamp: Date.now(),
      });
      alert('Thank you!', 'Your suggestion has been submitted. We appreciate your feedback!', [
        {
          text: 'OK',
          // Success is reported before the sheet is cleared and dismissed. Until this press the
          // text stays in the input behind the dialog.
          onPress: () => {
            onSubmitSuccess();
            leave();
          },
        },
      ]);
    } catch (error) {
      // The draft is kept, so the member can submit it again without retyping.
      alert('Error', 'Failed to submit suggestion. Please try again.');
      logger.error('[CheckInSuggestionModal] Failed to submit suggestion', { error });
    }
    // Reached after success and failure alike, because the catch block does not rethrow. It does
    // not wait for the dialog to be answered.
    setIsSubmitting(false);
  }
  return (
    <BottomSheetModal
      avoidBottomUnsafeArea={false}
      isVisible={isVisible}
      onBackdropPress={close}
      onSwipeComplete={close}
      showTopSwipeBar>
      <Animated.View style={aboveKeyboard}>
        <View style={[styles.content, { paddingBottom: bottom }]}>
          <View style={styles.header}>
            <Title3 accessibilityRole="header">Suggest a Check-in</Title3>
            <TideraButton
              buttonId="submit-suggestion"
              disabled={!suggestion || isSubmitting}
              onPress={() => void submit()}
              size="small"
              title={isSubmitting ? 'Submitting...' : 'Submit'}
            />
          </View>
          <Footnote color="secondary">Tell us about a check-in you'd like to see added.</Footnote>
          <NoteInput
            autoFocus
            numberOfLines={3}
            onChangeText={setText}
            placeholder="What would you like to track or be reminded of each day?"
            textInputStyle={styles.text}
            value={text}
          />
        </View>
      </Animated.View>
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, margin: spacing.m, marginTop: spacing.s },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  text: { maxHeight: 140, minHeight: 72, textAlignVertical: 'top' },
}));
