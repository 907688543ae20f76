/*
 * Collects a thumbs up or down and an optional text, and sends both as a PostHog survey event.
 * Rating and text live in the screen's state until submit reads them. A successful submit ends in
 * an alert whose button leads back; a failed one leaves the input in place for another try.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { type Rating, RatingThumbs } from '@/components/programs/RatingThumbs';
import { POSTHOG_PROGRAMS_SURVEY_ID } from '@/constants/environment';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { logger } from '@/lib/instrumentation/logger';
import { posthog } from '@/lib/posthog/posthog';
import { delay } from '@/lib/promiseHelper';
import { NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET } from '@/navigation/core/floatingTabBar';
import type { RouteOf } from '@/navigation/core/routes';
import { useInputGuard } from '@/navigation/core/useInputGuard';
import { alert } from '@/platform/alert';

/**
 * How long the button reads "Submitting..." before the event is captured.
 */
const SENDING_MS = 1000;

/** The member rates the program and may add why. */
export function ProgramFeedbackScreen() {
  const { params } = useRoute<RouteOf<'ProgramFeedback'>>();
  const { goBack } = useNavigation();
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  // The thumb that was pressed before coming here, if any, is already chosen and can still be
  // changed.
  const [rating, setRating] = useState<Rating | undefined>(params.initialFeedbackType);
  const [text, setText] = useState('');
  const [isSubmitting, setIsSubmitting] = useState(false);
  useInputGuard(text, isSubmitting);
  useNewScreenHeaderStyle('Program Feedback');

  async function submit() {
    // The rating is the one thing required. This check comes before isSubmitting is set, so the
    // button stays usable after the alert.
    if (!rating) {
      alert('Please select feedback', 'Please choose thumbs up or thumbs down before submitting.');
      return;
    }
    // Set before the pause, so that the button is disabled for all of it and a second press does
    // not send the survey twice.
    setIsSubmitting(true);
    try {
      await delay(SENDING_MS);
      // In a PostHog survey $survey_response answers the first question and $survey_response_1 the
      // second, so the rating and the text must keep these keys.
      posthog.capture('survey sent', {
        $survey_id: POSTHOG_PROGRAMS_SURVEY_ID || undefined,
        $survey_response: rating,
        $survey_response_1: text,
      });
      // isSubmitting stays true from here on: the button remains disabled until OK leaves the
      // screen.
      alert('Thank you!', 'Your feedback has been submitted successfully.', [
        { text: 'OK', onPress: goBack },
      ]);
    } catch (error) {
      alert('Error', 'Failed to submit feedback. Please try again.');
      logger.error('[ProgramFeedbackScreen] Failed to submit feedback', { error });
      // Only a failure makes the button usable again. Rating and text are untouched, so nothing
      // has to be entered anew.
      setIsSubmitting(false);
    }
  }

  // The offset is the safe area plus the navigation bar, the space above the content. With taps
  // "handled", a press on Submit while the keyboard is up reaches the button instead of merely
  // closing the keyboard.
  return (
    <KeyboardShift topOffset={top + NAV_BAR_HEIGHT_EXCLUDING_SAFE_AREA_INSET}>
      <TideraScrollView flashScrollIndicatorsOnMount={false} keyboardShouldPersistTaps="handled">
        <TideraContentView style={styles.content}>
          <Body color="secondary" style={styles.question}>
            We&apos;d love to hear your feedback about the {params.program.title} program. Please share any
            thoughts or suggestions for improvement.
          </Body>
          <RatingThumbs
            downButtonId="programFeedback.thumbsDownButton"
            onPress={setRating}
            selected={rating}
            upButtonId="programFeedback.thumbsUpButton"
          />
          <TideraTextInput
            inputId="programFeedback.feedbackInput"
            multiline
            numberOfLines={5}
            onChangeText={setText}
            placeholder="(Optional) Enter your feedback here"
            textStyle={styles.input}
            value={text}
          />
          <TideraButton
            buttonId="programFeedback.submitButton"
            disabled={isSubmitting}
            onPress={() => void submit()}
            size="medium"
            style={styles.button}
            title={isSubmitting ? 'Submitting...' : 'Submit'}
          />
        </TideraContentView>
      </TideraScrollView>
    </KeyboardShift>
  );
}

/**
 * The input starts at a height of 120 and may grow with its text. textAlignVertical keeps the
 * first line at the top on Android, where it would otherwise be centred.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  content: { gap: spacing.l, padding: spacing.m },
  question: { lineHeight: 22 },
  input: {
    backgroundColor: colors.overlay,
    borderColor: colors.glassBorder.edge,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    fontSize: 17,
    fontWeight: '500',
    height: 'auto',
    minHeight: 120,
    padding: spacing.m,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.m,
    textAlignVertical: 'top',
  },
  button: { alignSelf: 'center' },
}));
