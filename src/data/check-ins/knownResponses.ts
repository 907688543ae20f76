/*
 * Brings the cached responses and check-ins in line with an answer that was just saved or deleted,
 * without a request. A saved answer goes into the cached lists whose key covers its day and type,
 * a deleted one leaves them all, and then isComplete is worked out anew on the cached check-ins.
 * The lists have to change first, because forgetResponse looks at what is left in them.
 */
import { queryClient } from '@/data/backend/queryClient';
import type { CheckInType } from '@/data/gql/enums';
import { getClientDate } from '@/lib/dateHelper/formatDate';

import { checkInKeys } from './checkInKeys';
import type { CheckInResponse } from './CheckInResponse';
import type { ConfiguredCheckIn } from './ConfiguredCheckIn';

/** Several days that were asked for together are a span. */
function covers([, days, types]: readonly unknown[], { timestamp, type }: CheckInResponse): boolean {
  // toSorted makes a copy, so the query key itself keeps its order.
  const asked = (days as string[]).toSorted();
  const day = getClientDate(timestamp);
  return (types as CheckInType[]).includes(type) && (asked[0] ?? '') <= day && day <= (asked.at(-1) ?? '');
}

function markOccurrences(change: (checkIn: ConfiguredCheckIn) => boolean): void {
  queryClient.setQueriesData<ConfiguredCheckIn[]>({ queryKey: checkInKeys.checkIns }, (checkIns) =>
    checkIns?.map((checkIn) => {
      const isComplete = change(checkIn);
      // An unchanged check-in keeps its object, so whatever compares by reference sees no change.
      return isComplete === checkIn.isComplete ? checkIn : { ...checkIn, isComplete };
    }),
  );
}

const knownResponses = (): CheckInResponse[] =>
  queryClient
    .getQueriesData<CheckInResponse[]>({ queryKey: checkInKeys.responses })
    .flatMap(([, responses]) => responses ?? []);

/** Of several questions the first one completes the check-in. */
const completes = ({ content, scheduledCheckInId }: ConfiguredCheckIn, response: CheckInResponse): boolean =>
  response.scheduledCheckInId === scheduledCheckInId && response.questionId === content[0]?.id;

/** Puts an answer that the backend has taken where screens read, so that none asks for it again before the next load. */
export function rememberResponse(saved: CheckInResponse): void {
  for (const [queryKey] of queryClient.getQueriesData({ queryKey: checkInKeys.responses }))
    if (covers(queryKey, saved))
      queryClient.setQueryData<CheckInResponse[]>(
        queryKey,
        (responses) => responses && [...responses.filter(({ id }) => id !== saved.id), saved],
      );
  // What is complete stays complete, also when the answer belongs to a later question.
  markOccurrences((checkIn) => checkIn.isComplete || completes(checkIn, saved));
}

export function forgetResponse(id: string): void {
  // Filled while the lists are filtered. An id that no list holds leaves it empty, and then no
  // check-in changes.
  const gone = new Set<string | null>();
  queryClient.setQueriesData<CheckInResponse[]>({ queryKey: checkInKeys.responses }, (responses) =>
    responses?.filter((response) => {
      if (response.id === id) gone.add(response.scheduledCheckInId);
      return response.id !== id;
    }),
  );
  // An occurrence that lost an answer stays complete if another known response still answers its
  // first question.
  markOccurrences(
    (checkIn) =>
      checkIn.isComplete &&
      (!gone.has(checkIn.scheduledCheckInId) ||
        knownResponses().some((response) => completes(checkIn, response))),
  );
}
