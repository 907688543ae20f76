import { mayHaveWorked } from '@/data/backend/mayHaveWorked';
import type {
  CheckInCreateResponseInputV2,
  CheckInGetResponsesResultFragmentFragment,
} from '@/data/gql/graphql';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { registerMemberData } from '@/lib/memberData';

import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { createCheckInResponseMutation, updateCheckInResponseMutation } from './checkInResponseMutations';
import { getUserCheckInResponsesQuery } from './getUserCheckInResponsesQuery';

/** The occurrences whose answer was sent, and may have arrived although nothing came back. */
const unanswered = new Set<string>();
registerMemberData('createCheckInResponse', () => unanswered.clear());

async function findSent({ questionId, scheduledCheckInId, submittedAt }: CheckInCreateResponseInputV2) {
  const clientDates = [...new Set([submittedAt, Date.now()].map((time) => getClientDate(time)))];
  const responses = await getUserCheckInResponsesQuery({
    clientDates,
    supportedTypes: SUPPORTED_CHECK_IN_TYPES,
  });
  return responses.find(
    (response) => response.scheduledCheckInId === scheduledCheckInId && response.questionId === questionId,
  );
}

/** Answers a question of a check-in. A member who is told that this has failed tries again: it is one answer all the same. */
export async function createCheckInResponse(
  input: CheckInCreateResponseInputV2,
): Promise<CheckInGetResponsesResultFragmentFragment | null> {
  const { numericAnswer, questionId, scheduledCheckInId, textAnswer } = input;
  const key = scheduledCheckInId && `${scheduledCheckInId} ${questionId}`;
  const sent = key && unanswered.has(key) ? await findSent(input) : undefined;
  try {
    const response = sent
      ? await updateCheckInResponseMutation({ answerId: sent.id, numericAnswer, textAnswer })
      : await createCheckInResponseMutation(input);
    if (key) unanswered.delete(key);
    return response;
  } catch (error) {
    if (key && mayHaveWorked(error)) unanswered.add(key);
    throw error;
  }
}
