import { CheckInType } from '@/data/gql/enums';
import type { CheckInSubType } from '@/data/gql/enums';
import type { CheckInGetResponsesResultFragmentFragment } from '@/data/gql/graphql';

/** The member's answer to one question of a check-in. */
export interface CheckInResponse {
  id: string;
  checkInId: string;
  questionId: string;
  timestamp: number;
  questionText: string;
  type: CheckInType;
  subType: CheckInSubType | null;
  /** The occurrence that it answers. */
  scheduledCheckInId: string | null;
  answer: number;
  possibleAnswers: number[];
  /** What the member noted beside the answer. Null takes a stored note away. */
  context?: string | null;
}

/** Gives null when the check-in no longer has the question. */
export function toCheckInResponse(
  response: CheckInGetResponsesResultFragmentFragment,
): CheckInResponse | null {
  const { id, checkIn, numericAnswer, questionId, scheduledCheckInId, submittedAt, textAnswer } = response;
  if (numericAnswer === null) throw new Error('Numeric answer is required for energy check-ins');
  const question = checkIn.questions.find((candidate) => candidate.id === questionId);
  if (!question) return null;
  return {
    id,
    checkInId: checkIn.id,
    questionId,
    timestamp: submittedAt,
    questionText: question.text,
    type: checkIn.type ?? CheckInType.Energy,
    subType: checkIn.subType,
    scheduledCheckInId,
    answer: numericAnswer,
    possibleAnswers: (question.config?.options ?? [])
      .map(({ value }) => value)
      .toSorted((one, other) => one - other),
    ...(textAnswer && { context: textAnswer }),
  };
}
