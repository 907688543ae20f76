/*
 * Runs the weigh-in sheet: it holds whether the sheet is open, sends the entered weight as the
 * answer to the check-in's first question, and captures each step for analytics. A successful save
 * tells the caller and then closes the sheet; a failed one shows an alert and leaves it open for
 * another try.
 */
import { useRef } from 'react';

import { useOpening } from '@/lib/hooks/useOpening';
import { logger } from '@/lib/instrumentation/logger';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';

import { type ConfiguredCheckIn, getAnswerTime } from './ConfiguredCheckIn';
import { useCreateCheckInResponseMutation } from './useCheckInResponseMutations';

interface WeightCheckIn {
  checkIn: ConfiguredCheckIn;
  onCheckInCompleted?: (weight: number) => void;
}

/** Saves weigh-ins that the member enters in a sheet. The sheet stays open until the weight is saved. */
export function useWeightCheckInHandler({ checkIn, onCheckInCompleted }: WeightCheckIn) {
  const { isOpen: isModalVisible, open, close } = useOpening();
  const { isPending: isSubmitting, mutateAsync: create } = useCreateCheckInResponseMutation();
  const { checkInId, content, scheduledCheckInId, subType, title, type } = checkIn;
  // Trying again is the same weigh-in.
  const weighedAt = useRef<number>(undefined);
  const record = (what: string, more?: { weight: number }) =>
    posthogCapture(`Check In - Weight - ${what}`, { checkInId, title, subType, ...more });

  const openWeightModal = () => {
    record('Modal Opened');
    // Each opening starts a new weigh-in, so the time kept from the previous one must go.
    weighedAt.current = undefined;
    open();
  };
  const closeWeightModal = () => {
    record('Modal Dismissed');
    close();
  };
  const handleWeightSubmitted = async (weight: number) => {
    record('Save Button Pressed', { weight });
    const [question] = content;
    if (!question) return logger.error('Weight check-in missing content', { checkInId });
    try {
      // Only the first press after opening asks for the time. If a save fails and the member
      // presses again two minutes later, the same submittedAt is sent, not one two minutes on.
      const submittedAt = (weighedAt.current ??= getAnswerTime(checkIn));
      const answer = { checkInId, questionId: question.id, scheduledCheckInId, submittedAt };
      await create({ ...answer, type, numericAnswer: weight });
    } catch (error) {
      logger.error('Weight check-in response creation failed', { checkInId, error: String(error) });
      return alert('Error', 'Failed to save your weight. Please try again.');
    }
    record('Response Created', { weight });
    onCheckInCompleted?.(weight);
    // Closing this way captures the dismissal too, so a successful save leaves three events:
    // button pressed, response created, modal dismissed.
    closeWeightModal();
  };
  return { isModalVisible, openWeightModal, closeWeightModal, handleWeightSubmitted, isSubmitting };
}
