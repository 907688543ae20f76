/*
 * Holds a member's rating of one reply from the press on a thumb until it is sent or cancelled. A
 * press selects the thumb and opens the comment form; a submit sends both to the backend. A
 * successful submit and a cancel both end in `reset`, which closes the form and empties it.
 * Without a `traceId` a press only logs a warning, so the form does not open.
 */
import { useCallback, useState } from 'react';

import { rateTideraGuideMessageMutation } from '@/data/assistant/rateTideraGuideMessageMutation';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

export type Rating = 'positive' | 'negative';

/** What the member thinks of one reply. Only `handleFeedbackSubmit` tells the backend. */
export function useTideraGuideFeedback(traceId?: string) {
  const [selectedThumb, setSelectedThumb] = useState<Rating | null>(null);
  const [feedback, setFeedback] = useState('');
  const [isFeedbackVisible, setIsFeedbackVisible] = useState(false);

  const reset = useCallback(() => {
    setIsFeedbackVisible(false);
    setFeedback('');
    setSelectedThumb(null);
  }, []);
  const handleThumbPress = useCallback(
    (feedbackType: Rating) => {
      if (!traceId) return logger.warn('Cannot submit feedback: no trace ID available');
      posthogCapture('Tidera Guide - Thumbs pressed', { feedbackType, traceId });
      // Pressing the other thumb while the form is open changes the rating and keeps the comment
      // written so far.
      setSelectedThumb(feedbackType);
      setIsFeedbackVisible(true);
    },
    [traceId],
  );

  const handleFeedbackSubmit = useCallback(async () => {
    // Analytics learn only whether there is a comment and how long it is; the text itself goes
    // into the mutation.
    const comment = { hasComment: Boolean(feedback), commentLength: feedback.length };
    posthogCapture('Tidera Guide - Feedback submitted', { feedbackType: selectedThumb, ...comment, traceId });
    try {
      if (traceId && selectedThumb) {
        const rating = selectedThumb === 'positive' ? 1 : 0;
        logger.info('Submitting Tidera Guide feedback', {
          traceId,
          rating,
          hasComment: Boolean(feedback),
          feedbackLength: feedback.length,
        });
        await rateTideraGuideMessageMutation({ traceId, rating, comment: feedback || null });
        logger.info('Tidera Guide feedback submitted successfully', { traceId, rating });
      }
      // Reached only when the mutation has not thrown. After a failure the form stays open with
      // its thumb and text, so the member can submit again without retyping.
      reset();
      Toast.show({ text1: 'Thank you for your feedback!' });
    } catch (error) {
      logger.error('Error rating Tidera Guide message', { error });
      sendErrorReport(error, 'useTideraGuideFeedback.handleFeedbackSubmit');
      Toast.show({ text1: 'Error submitting feedback' });
    }
  }, [feedback, reset, selectedThumb, traceId]);

  const handleFeedbackCancel = useCallback(() => {
    posthogCapture('Tidera Guide - Feedback cancelled', {
      feedbackType: selectedThumb,
      hadComment: Boolean(feedback),
      traceId,
    });
    reset();
  }, [feedback, reset, selectedThumb, traceId]);

  return {
    isFeedbackVisible,
    feedback,
    selectedThumb,
    setFeedback,
    handleThumbPress,
    handleFeedbackSubmit,
    handleFeedbackCancel,
  };
}
