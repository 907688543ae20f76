/*
 * Collects a thumb up or down and an optional comment on one recommendation and sends them as an
 * answer to a PostHog survey. The rating starts from the entry chosen in the card's menu and can
 * be changed in the sheet. Submitting checks the rating, waits briefly, captures the event and
 * thanks the member; the sheet closes when she confirms. The owner controls visibility, so closing
 * goes through its `onClose`.
 */
import { useEffect, useState } from 'react';

import { ExplanationSheet } from '@/components/labs/ExplanationSheet';
import { type Rating, RatingThumbs } from '@/components/programs/RatingThumbs';
import type { UserRecommendation } from '@/data/recommendations/getRecommendationsQuery';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { logger } from '@/lib/instrumentation/logger';
import { posthog } from '@/lib/posthog/posthog';
import { delay } from '@/lib/promiseHelper';
import { alert } from '@/platform/alert';
import { configuration } from '@/platform/configuration';

/**
 * The same two values as the thumbs, so a choice in the card's menu can preselect one here.
 */
export type Feedback = Rating;

interface RecommendationFeedbackModalProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Undefined while the sheet is closed; the card sets it and `isVisible` from the same state.
   */
  initialFeedback?: Feedback;
  recommendation: UserRecommendation;
}

/**
 * A pause in milliseconds before the event is captured, during which the button reads
 * 'Submitting...'.
 */
const SENDING_MS = 750;

/** Tells the makers of recommendations whether this one was of use. */
export function RecommendationFeedbackModal({
  isVisible,
  onClose,
  initialFeedback,
  recommendation: { id, metadata, startDate, status },
}: RecommendationFeedbackModalProps) {
  const styles = createStyles(useTheme());
  // The initial value counts only on the first render, and the sheet is mounted long before a
  // rating is chosen. The effect below carries later choices over.
  const [feedback, setFeedback] = useState(initialFeedback);
  // Kept when the sheet is closed without sending, and emptied only after the event is captured.
  const [comment, setComment] = useState('');
  const [isSubmitting, setIsSubmitting] = useState(false);
  // Going from undefined to 'up' selects that thumb, and closing clears it again. A thumb pressed
  // in the sheet stays, because the effect runs only when the incoming value changes.
  useEffect(() => setFeedback(initialFeedback), [initialFeedback]);

  async function submit() {
    // Possible if the sheet is shown without an initial rating. It returns before the busy state
    // is set, so the button stays usable.
    if (!feedback) {
      alert(
        'Please select feedback',
        'Please choose Good Recommendation or Poor Recommendation before submitting.',
      );
      return;
    }
    // Disables the button through the pause, so that a second press does not send the answer
    // twice.
    setIsSubmitting(true);
    try {
      await delay(SENDING_MS);
      // The survey reads its answers by position: the rating, then the comment, then the
      // recommendation as JSON text. A comment of spaces only is trimmed to nothing and replaced
      // by the fixed sentence.
      posthog.capture('survey sent', {
        $survey_id: configuration.POSTHOG_RECOMMENDATIONS_SURVEY_ID,
        $survey_response: feedback,
        $survey_response_1: comment.trim() || 'No feedback provided',
        // The survey knows this name for every kind.
        $survey_response_2: JSON.stringify({
          id,
          status,
          startDate,
          recommendationType: 'adjust_habit',
          metadata,
        }),
      });
      setComment('');
      // `onClose` hangs on the OK button, so the sheet stays behind the message until it is
      // confirmed.
      alert('Thank you!', 'Your feedback has been submitted. We appreciate your input!', [
        { text: 'OK', onPress: onClose },
      ]);
    } catch (error) {
      // The sheet stays open with rating and comment intact, so the member can press again.
      alert('Error', 'Failed to submit feedback. Please try again.');
      logger.error('[RecommendationFeedbackModal] Failed to submit feedback', { error });
    }
    // Reached after success and failure alike, since the `catch` does not throw again.
    setIsSubmitting(false);
  }

  return (
    <ExplanationSheet
      closeButtonId="recommendationFeedback.close"
      isVisible={isVisible}
      onClose={onClose}
      title="Recommendation Feedback">
      <Callout color="secondary">Was this recommendation helpful?</Callout>
      <RatingThumbs
        downButtonId="recommendationFeedback.down"
        onPress={setFeedback}
        selected={feedback}
        upButtonId="recommendationFeedback.up"
      />
      <TideraTextInput
        inputId="recommendationFeedback.comment"
        multiline
        numberOfLines={4}
        onChangeText={setComment}
        placeholder="(Optional) Tell us more"
        textStyle={styles.comment}
        value={comment}
      />
      <TideraButton
        buttonId="recommendationFeedback.submit"
        disabled={isSubmitting}
        onPress={() => void submit()}
        size="medium"
        title={isSubmitting ? 'Submitting...' : 'Submit'}
      />
    </ExplanationSheet>
  );
}

/**
 * The automatic height with a minimum lets the field grow with a long comment.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  comment: {
    borderRadius: borderRadii.mdxl,
    fontSize: 16,
    fontWeight: '400',
    height: 'auto',
    minHeight: 110,
    paddingVertical: spacing.sm,
    textAlignVertical: 'top',
  },
}));
