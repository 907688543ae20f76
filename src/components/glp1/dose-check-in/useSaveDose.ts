/*
 * Sends a dose answer to the backend or takes it back, and tells the caller how it ended. Both
 * paths clear the last failure, send, and refresh the GLP-1 summaries whatever the result. On
 * success they run the callbacks; on failure they note which of the two failed, so that retry can
 * repeat it. The choice shown is the one just pressed, or else the stored answer.
 */
import { useState } from 'react';

import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import {
  useCreateCheckInResponseMutation,
  useDeleteCheckInResponseMutation,
} from '@/data/check-ins/useCheckInResponseMutations';
import { getDoseQuestion } from '@/data/glp1/glp1DoseAnswers';
import { getDoseResponseTimestamp } from '@/data/glp1/glp1DoseFlow';
import { invalidateGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { invalidateGLP1TodaySummary } from '@/data/glp1/useGLP1TodaySummary';
import { logger } from '@/lib/instrumentation/logger';

import { useStepFailure } from './useStepFailure';

interface Dose {
  checkIn: ConfiguredCheckIn;
  /** Among them is the answer that the dose may have. */
  responses: readonly CheckInResponse[];
  responseTimestamp: number | null;
  /** The answer is stored and differs from the last one. */
  onSaved: (answer: number) => void;
  onRemoved: () => void;
  /** The answer stands, newly saved or as it was. */
  onDone: () => void;
}

/** Stores what became of a dose. */
export function useSaveDose({ checkIn, responses, responseTimestamp, onSaved, onRemoved, onDone }: Dose) {
  const { activeAt, checkInId, scheduledCheckInId, type } = checkIn;
  const question = getDoseQuestion(checkIn);
  // Both ids must match, as the list can hold answers to other check-ins and to other questions of
  // this one.
  const existing = responses.find(
    (response) => response.scheduledCheckInId === scheduledCheckInId && response.questionId === question?.id,
  );
  const [chosen, setChosen] = useState<number | null>(null);
  const { failure, fail, forget } = useStepFailure<'save' | 'remove'>('Your dose could not be saved.');
  const { mutateAsync: create, isPending: isCreating } = useCreateCheckInResponseMutation();
  const { mutateAsync: remove, isPending: isRemoving } = useDeleteCheckInResponseMutation();
  const refreshProgram = () => {
    invalidateGLP1AdherenceSummary();
    invalidateGLP1TodaySummary();
  };
  const submittedAt = () => getDoseResponseTimestamp({ responseTimestamp, occurrenceTimestamp: activeAt });

  async function save(answer: number) {
    if (!question)
      return logger.error('[GLP1DoseCheckInSheet] Missing dose question for GLP-1 check-in', { checkInId });
    // Shown at once, before the backend replies, and kept after a failure, because retry sends
    // this value again.
    setChosen(answer);
    forget();
    let outcome;
    try {
      const asked = {
        checkInId,
        questionId: question.id,
        scheduledCheckInId,
        submittedAt: submittedAt(),
        type,
      };
      ({ outcome } = await create({ ...asked, numericAnswer: answer, textAnswer: null }));
    } catch (error) {
      fail('save');
      logger.error('[GLP1DoseCheckInSheet] Failed to save GLP-1 dose response', {
        error: String(error),
      });
      return;
    } finally {
      refreshProgram(); // also after a failure: only the answer may have been lost
    }
    // Both conditions are needed. After a lost reply the backend may already hold 1 while the
    // loaded answer still says -1: sending 1 again gives unchanged, yet onSaved must run, as the
    // caller has not heard of that change.
    if (outcome === 'unchanged' && existing?.answer === answer) return onDone();
    logger.info('[GLP1DoseCheckInSheet] Dose status saved', {
      checkInId,
      scheduledCheckInId,
      questionId: question.id,
      isUpdate: outcome === 'updated',
    });
    onSaved(answer);
    onDone();
  }

  async function removeAnswer() {
    forget();
    try {
      await remove({ questionId: question?.id ?? '', scheduledCheckInId, submittedAt: submittedAt(), type });
    } catch {
      return fail('remove');
    } finally {
      refreshProgram();
    }
    // Cleared only after a successful removal; otherwise the old choice would still show as
    // selected with nothing stored.
    setChosen(null);
    onRemoved();
  }

  return {
    question,
    selected: chosen ?? existing?.answer ?? null,
    hasAnswer: !!existing,
    isSaving: isCreating || isRemoving,
    hasFailed: failure !== null,
    save: (answer: number) => void save(answer),
    remove: () => void removeAnswer(),
    // The comparison with null, rather than a test for truth, lets an answer of 0 be tried again
    // too.
    retry: () => void (failure === 'remove' ? removeAnswer() : chosen !== null && save(chosen)),
  };
}
