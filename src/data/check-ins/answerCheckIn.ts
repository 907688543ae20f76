import { writeOrFind } from '@/data/backend/writeOrFind';
import { CheckInType } from '@/data/gql/enums';
import type {
  CheckInCreateResponseInputV2,
  CheckInGetResponsesResultFragmentFragment,
} from '@/data/gql/graphql';
import { refetchWeightData } from '@/data/weight/useRefetchWeightData';
import { WEIGHT_TURN } from '@/data/weight/weightConstants';
import { getClientDate } from '@/lib/dateHelper/formatDate';
import { inTurn } from '@/lib/inTurn';

import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { type CheckInResponse, toCheckInResponse } from './CheckInResponse';
import {
  createCheckInResponseMutation,
  deleteCheckInResponseMutation,
  updateCheckInResponseMutation,
} from './checkInResponseMutations';
import { forgetResponse, rememberResponse } from './knownResponses';
import { refetchCheckInsData } from './refetchCheckInsData';
import { fetchResponses } from './useCheckInResponses';

/** What the member answers to one question of a check-in. */
interface CheckInAnswer extends CheckInCreateResponseInputV2 {
  type: CheckInType | null;
  /** The stored answer that it takes the place of, where the member has changed that one. */
  id?: string;
}

interface SavedAnswer extends CheckInResponse {
  /** What it took: a new answer, another value for the stored one, or nothing. */
  outcome: 'created' | 'updated' | 'unchanged';
}

type Asked = Pick<CheckInAnswer, 'id' | 'questionId' | 'scheduledCheckInId' | 'submittedAt' | 'type'>;

/** What the backend has for an occurrence, or under an answer's id. Fails when that cannot be found out. */
async function findAnswers({ id, questionId, scheduledCheckInId, submittedAt, type }: Asked) {
  if (!id && !scheduledCheckInId) return [];
  const days = new Set([submittedAt, Date.now()].map((time) => getClientDate(time)));
  return (await fetchResponses([...days], SUPPORTED_CHECK_IN_TYPES)).filter((response) =>
    id
      ? response.id === id
      : response.scheduledCheckInId === scheduledCheckInId &&
        response.questionId === questionId &&
        // Every weigh-in is one of its own. That of the same moment was sent before, and only the reply was lost.
        (type !== CheckInType.Weight || response.timestamp === submittedAt),
  );
}

const isEqual = (stored: CheckInResponse, { numericAnswer, textAnswer }: CheckInAnswer) =>
  stored.answer === numericAnswer &&
  (textAnswer === undefined || (stored.context ?? '') === (textAnswer ?? ''));

function read(saved: CheckInGetResponsesResultFragmentFragment | null, outcome: 'created' | 'updated') {
  if (!saved) throw new Error(`Failed to ${outcome === 'created' ? 'create' : 'update'} check-in response`);
  const response = toCheckInResponse(saved);
  if (response) return response;
  throw new Error(
    `${outcome === 'created' ? 'Created' : 'Updated'} check-in response has an unknown question`,
  );
}

/** Loads anew what an answer of the type may have changed. One that failed may have arrived all the same. */
function refetchAfterWrite(type: CheckInType | null): void {
  refetchCheckInsData();
  if (type === CheckInType.Weight) refetchWeightData();
}

async function write(answer: CheckInAnswer): Promise<SavedAnswer> {
  const { id, type, ...input } = answer;
  const [stored] = await findAnswers(answer);
  if (stored && isEqual(stored, answer)) {
    rememberResponse(stored);
    return { ...stored, outcome: 'unchanged' };
  }
  const answerId = id ?? stored?.id;
  const outcome = answerId ? 'updated' : 'created';
  const send = async () => {
    const { numericAnswer, textAnswer } = input;
    const saved = answerId
      ? await updateCheckInResponseMutation({ answerId, numericAnswer, textAnswer })
      : await createCheckInResponseMutation(input);
    return read(saved, outcome);
  };
  try {
    const response = await writeOrFind(send, async () =>
      (await findAnswers({ ...answer, id: answerId })).find((found) => isEqual(found, answer)),
    );
    rememberResponse(response);
    return { ...response, outcome };
  } finally {
    refetchAfterWrite(type);
  }
}

/** Whatever is done to the answers of one occurrence is done one after another, and every weight after the one before. */
function inTurnOf<R>({ scheduledCheckInId, type }: Asked, work: () => Promise<R>): Promise<R> {
  if (type === CheckInType.Weight) return inTurn(WEIGHT_TURN, work);
  return scheduledCheckInId ? inTurn(`check-in ${scheduledCheckInId}`, work) : work();
}

/**
 * Stores the member's answer, once: what the occurrence has already is changed, wherever and whenever it was given and
 * whatever this phone knows of it. Of several answers to one occurrence the last one stays.
 */
export const answerCheckIn = (answer: CheckInAnswer): Promise<SavedAnswer> =>
  inTurnOf(answer, () => write(answer));

/** Takes the answer with the id away, or else all that the occurrence has: a request sent twice leaves two. */
export const removeAnswers = (asked: Asked): Promise<void> =>
  inTurnOf(asked, async () => {
    try {
      for (const { id } of asked.id ? [{ id: asked.id }] : await findAnswers(asked)) {
        await writeOrFind(
          () => deleteCheckInResponseMutation(id),
          async () => !(await findAnswers({ ...asked, id })).length,
        );
        forgetResponse(id);
      }
    } finally {
      refetchAfterWrite(asked.type);
    }
  });
