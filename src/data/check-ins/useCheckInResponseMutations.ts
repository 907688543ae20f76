import { useMutation } from '@tanstack/react-query';

import { CheckInType } from '@/data/gql/enums';
import type {
  CheckInCreateResponseInputV2,
  CheckInGetResponsesResultFragmentFragment,
} from '@/data/gql/graphql';
import { failureText } from '@/data/sync/failureText';
import { refetchWeightData } from '@/data/weight/useRefetchWeightData';
import { logger } from '@/lib/instrumentation/logger';

import { createCheckInResponse } from './createCheckInResponse';
import { deleteCheckInResponseMutation, updateCheckInResponseMutation } from './checkInResponseMutations';
import { type CheckInResponse, toCheckInResponse, toUpdateInput } from './CheckInResponse';
import { forgetResponse, rememberResponse } from './knownResponses';
import { refetchCheckInsData } from './refetchCheckInsData';

/** Loads anew what an answer of the type has changed. */
function refetchAfterCheckInSuccess(type: CheckInType): void {
  refetchCheckInsData();
  if (type === CheckInType.Weight) refetchWeightData();
}

function saved(answer: CheckInGetResponsesResultFragmentFragment | null, done: 'create' | 'update') {
  if (!answer) throw new Error(`Failed to ${done} check-in response`);
  const response = toCheckInResponse(answer);
  if (!response)
    throw new Error(`${done === 'create' ? 'Created' : 'Updated'} check-in response has an unknown question`);
  return response;
}

export function useCreateCheckInResponseMutation() {
  return useMutation({
    mutationFn: async (input: CheckInCreateResponseInputV2) =>
      saved(await createCheckInResponse(input), 'create'),
    onSuccess: (response) => {
      rememberResponse(response);
      refetchAfterCheckInSuccess(response.type);
    },
    onError: (error, { textAnswer }) => {
      logger.error('Check Ins - Response Creation Failed', {
        errorType: failureText(error.message),
        hasContext: !!textAnswer,
      });
      refetchCheckInsData(); // it may have arrived all the same
    },
  });
}

export function useUpdateCheckInResponseMutation() {
  return useMutation({
    mutationFn: async (response: CheckInResponse) =>
      saved(await updateCheckInResponseMutation(toUpdateInput(response)), 'update'),
    onSuccess: (response) => {
      rememberResponse(response);
      refetchAfterCheckInSuccess(response.type);
    },
    onError: (error, { id }) =>
      logger.error('Check Ins - Response Update Failed', {
        errorType: failureText(error.message),
        checkInResponseId: id,
      }),
  });
}

export function useDeleteCheckInResponseMutation() {
  return useMutation({
    mutationFn: ({ checkInResponseId }: { checkInResponseId: string; checkInResponseType: CheckInType }) =>
      deleteCheckInResponseMutation(checkInResponseId),
    onSuccess: (_, { checkInResponseId, checkInResponseType }) => {
      forgetResponse(checkInResponseId);
      refetchAfterCheckInSuccess(checkInResponseType);
    },
    onError: (error, { checkInResponseId }) =>
      logger.error('Check Ins - Response Deletion Failed', {
        errorType: failureText(error.message),
        checkInResponseId,
      }),
  });
}
