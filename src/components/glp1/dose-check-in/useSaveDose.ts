import { useState } from 'react';

import { SUPPORTED_CHECK_IN_TYPES } from '@/data/check-ins/checkInKinds';
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { fetchResponses } from '@/data/check-ins/useCheckInResponses';
import {
  useCreateCheckInResponseMutation,
  useDeleteCheckInResponseMutation,
  useUpdateCheckInResponseMutation,
} from '@/data/check-ins/useCheckInResponseMutations';
import { getDoseQuestion } from '@/data/glp1/glp1DoseAnswers';
import { getDoseResponseTimestamp } from '@/data/glp1/glp1DoseFlow';
import { invalidateGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { invalidateGLP1TodaySummary } from '@/data/glp1/useGLP1TodaySummary';
import { failureText } from '@/data/sync/failureText';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { logger } from '@/lib/instrumentation/logger';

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
  const { activeAt, checkInId, isComplete, scheduledCheckInId } = checkIn;
  const question = getDoseQuestion(checkIn);
  const findAnswer = (known: readonly CheckInResponse[]) =>
    known.find(
      (response) =>
        response.scheduledCheckInId === scheduledCheckInId && response.questionId === question?.id,
    );
  const existing = findAnswer(responses);
  const [chosen, setChosen] = useState<number | null>(null);
  const [failed, setFailed] = useState<'save' | 'remove' | null>(null);
  const { mutateAsync: create, isPending: isCreating } = useCreateCheckInResponseMutation();
  const { mutateAsync: update, isPending: isUpdating } = useUpdateCheckInResponseMutation();
  const { mutateAsync: remove, isPending: isRemoving } = useDeleteCheckInResponseMutation();
  const refreshProgram = () => {
    invalidateGLP1AdherenceSummary();
    invalidateGLP1TodaySummary();
  };

  async function save(answer: number) {
    if (!question)
      return logger.error('[GLP1DoseCheckInSheet] Missing dose question for GLP-1 check-in', { checkInId });
    setChosen(answer);
    setFailed(null);
    if (existing?.answer === answer) return onDone();
    let stored = existing;
    try {
      // The answer may not have come yet: it is changed, not given twice.
      if (!stored && isComplete)
        stored = findAnswer(await fetchResponses([getClientDate(activeAt)], SUPPORTED_CHECK_IN_TYPES));
      if (stored) await update({ ...stored, answer, context: null });
      else
        await create({
          checkInId,
          scheduledCheckInId,
          questionId: question.id,
          submittedAt: getDoseResponseTimestamp({ responseTimestamp, occurrenceTimestamp: activeAt }),
          numericAnswer: answer,
        });
    } catch (error) {
      setFailed('save');
      logger.error('[GLP1DoseCheckInSheet] Failed to save GLP-1 dose response', {
        error: failureText(error),
      });
      return;
    }
    logger.info('[GLP1DoseCheckInSheet] Dose status saved', {
      checkInId,
      scheduledCheckInId,
      questionId: question.id,
      isUpdate: !!stored,
    });
    refreshProgram();
    onSaved(answer);
    onDone();
  }

  async function removeAnswer() {
    if (!existing) return;
    setFailed(null);
    try {
      await remove({ checkInResponseId: existing.id, checkInResponseType: existing.type });
    } catch {
      setFailed('remove');
      return;
    }
    setChosen(null);
    refreshProgram();
    onRemoved();
  }

  return {
    question,
    selected: chosen ?? existing?.answer ?? null,
    hasAnswer: !!existing,
    isSaving: isCreating || isUpdating || isRemoving,
    hasFailed: failed !== null,
    save: (answer: number) => void save(answer),
    remove: () => void removeAnswer(),
    retry: () => void (failed === 'remove' ? removeAnswer() : chosen !== null && save(chosen)),
  };
}
