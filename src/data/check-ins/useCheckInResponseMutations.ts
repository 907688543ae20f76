import { useMutation } from '@tanstack/react-query';

import { logger } from '@/lib/instrumentation/logger';

import { answerCheckIn, removeAnswers } from './answerCheckIn';
import type { CheckInResponse } from './CheckInResponse';

/** Answers an occurrence. One that has an answer already keeps that answer, with the new value. */
export const useCreateCheckInResponseMutation = () =>
  useMutation({
    mutationFn: answerCheckIn,
    onError: (error, { textAnswer }) =>
      logger.error('Check Ins - Response Creation Failed', {
        errorType: error.message,
        hasContext: !!textAnswer,
      }),
  });

/** Changes an answer that the member has before them. */
export const useUpdateCheckInResponseMutation = () =>
  useMutation({
    mutationFn: ({ answer, context, timestamp, ...response }: CheckInResponse) => {
      const { checkInId, id, questionId, scheduledCheckInId, type } = response;
      const input = { checkInId, questionId, scheduledCheckInId, submittedAt: timestamp };
      return answerCheckIn({ ...input, id, type, numericAnswer: answer, textAnswer: context });
    },
    onError: (error, { id }) =>
      logger.error('Check Ins - Response Update Failed', {
        errorType: error.message,
        checkInResponseId: id,
      }),
  });

/** Takes away one answer, or all of an occurrence. */
export const useDeleteCheckInResponseMutation = () =>
  useMutation({
    mutationFn: removeAnswers,
    onError: (error, { id }) =>
      logger.error('Check Ins - Response Deletion Failed', {
        errorType: error.message,
        checkInResponseId: id,
      }),
  });
