import { QueryObserver } from '@tanstack/react-query';

import { queryClient } from '@/data/backend/queryClient';
import { CheckInType } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { answerCheckIn, removeAnswers } from './answerCheckIn';
import { SUPPORTED_CHECK_IN_TYPES } from './checkInKinds';
import { createCheckInResponseMutation } from './checkInResponseMutations';
import { getCheckInsForUserQuery } from './getCheckInsForUserQuery';
import { fetchResponses } from './useCheckInResponses';

/**
 * Noon in local time, so that the moment falls on DAY in whichever time zone the tests run.
 */
const NOW = new Date('2025-06-18T12:00').getTime();
const DAY = '2025-06-18';
const standIn = withStandIn({ now: () => NOW });

const readDay = () => fetchResponses([DAY], SUPPORTED_CHECK_IN_TYPES);
/**
 * Lists the creating and updating requests in the order sent, as 'Create' or 'Update'; reads and
 * deletions drop out.
 */
const writesSent = () =>
  standIn().requests.flatMap(({ name }) => /CheckIn(Create|Update)Response/.exec(name)?.[1] ?? []);

/** One of today's check-ins that has no answer yet. */
async function findOpen(type: CheckInType) {
  const [day] = await getCheckInsForUserQuery({ clientDates: [DAY], supportedTypes: [type] });
  const answered = (await readDay()).map(({ scheduledCheckInId }) => scheduledCheckInId);
  const { checkInId, content, scheduledCheckInId } = day!.checkIns.find(
    (checkIn) => !answered.includes(checkIn.scheduledCheckInId),
  )!;
  // Empties the log of requests, so that writesSent covers just what the test does from here on.
  standIn().requests.length = 0;
  const question = { checkInId, questionId: content[0]!.id, scheduledCheckInId, submittedAt: NOW, type };
  // Gives a bare number for an answer without a note, and a pair of number and note otherwise.
  const readStored = async () =>
    (await readDay())
      .filter((response) => response.scheduledCheckInId === scheduledCheckInId)
      .map(({ answer, context }) => (context ? [answer, context] : answer));
  return { question, readStored };
}

beforeEach(async () => {
  atTime(NOW);
  await signInWithPassword('ann@example.com', 'sample-password');
});

test('an occurrence has one answer, the last one, from wherever it is given', async () => {
  const { question, readStored } = await findOpen(CheckInType.Energy);
  // Both are started before either is awaited. They take turns for the same occurrence, so the
  // second finds the first one's answer and updates it instead of creating another.
  const first = answerCheckIn({ ...question, numericAnswer: 2, textAnswer: 'Tired' });
  const last = answerCheckIn({ ...question, numericAnswer: 4 });
  expect([(await first).outcome, (await last).outcome]).toEqual(['created', 'updated']);
  // The second answer said nothing about a note, so 'Tired' stays.
  expect(await readStored()).toEqual([[4, 'Tired']]);

  expect(await answerCheckIn({ ...question, numericAnswer: 4 })).toMatchObject({ outcome: 'unchanged' });
  expect(writesSent()).toEqual(['Create', 'Update']);
  // Null, unlike a note that is left out, differs from the stored 'Tired': the same number is
  // written again and the note goes.
  await answerCheckIn({ ...question, numericAnswer: 4, textAnswer: null });
  expect(await readStored()).toEqual([4]);
});

test('nothing is written while nobody knows what the occurrence has; a lost reply is no second answer', async () => {
  const { question, readStored } = await findOpen(CheckInType.Water);
  const tick = () => answerCheckIn({ ...question, numericAnswer: 1 });
  // The lookup comes before the write. When it fails, the answer is rejected before anything is
  // sent.
  standIn().fail({ on: 'CheckInGetUserResponsesV2', status: 502 });
  await expect(tick()).rejects.toThrow('502');
  expect(writesSent()).toEqual([]);
  // The answer is stored though the request fails, so the lookup that follows finds it and the
  // outcome is still 'created'.
  standIn().fail({ on: 'CheckInCreateResponseV2', status: 502, afterWork: true });
  expect(await tick()).toMatchObject({ outcome: 'created' });
  expect(await tick()).toMatchObject({ outcome: 'unchanged' });
  expect(await readStored()).toEqual([1]);
  // This time the update never takes effect: the lookup finds 1 where 2 was wanted, so the failure
  // reaches the caller.
  standIn().fail({ on: 'CheckInUpdateResponseV2', status: 502 });
  await expect(answerCheckIn({ ...question, numericAnswer: 2 })).rejects.toThrow('502');
  expect(await readStored()).toEqual([1]);
});

test('what is taken away is gone altogether, also what a request left that was sent twice', async () => {
  const { question, readStored } = await findOpen(CheckInType.Supplement);
  // The type serves answerCheckIn for its own decisions and is no part of the input for creating.
  const { type: _type, ...input } = question;
  // Goes past answerCheckIn, which would find the first answer and leave it at one.
  for (let time = 0; time < 2; time++) await createCheckInResponseMutation({ ...input, numericAnswer: 1 });
  standIn().fail({ on: 'CheckInDeleteResponse', status: 502 });
  await expect(removeAnswers(question)).rejects.toThrow('502');
  expect(await readStored()).toEqual([1, 1]);
  // The first deletion loses its reply. A lookup by id shows that the answer is gone, and the loop
  // goes on to the second one.
  standIn().fail({ on: 'CheckInDeleteResponse', status: 502, afterWork: true });
  await removeAnswers(question);
  expect(await readStored()).toEqual([]);
});

test('every weigh-in counts, and one that is sent again counts once', async () => {
  const { question, readStored } = await findOpen(CheckInType.Weight);
  const weigh = (numericAnswer: number, submittedAt: number) =>
    answerCheckIn({ ...question, numericAnswer, submittedAt });
  // A minute apart, so the two weights are separate answers although they share an occurrence.
  await weigh(162, NOW - 60_000);
  standIn().fail({ on: 'CheckInCreateResponseV2', status: 502, afterWork: true });
  await weigh(163, NOW);
  // It has the same moment as the 163 before it, so it replaces that one instead of adding a
  // third: 162 and 163.5 remain.
  await weigh(163.5, NOW);
  expect(await readStored()).toEqual([162, 163.5]);
});

test('an answer that is given while the list loads for the first time is in the list', async () => {
  const { question } = await findOpen(CheckInType.Supplement);
  // Holds the list's reply back for 300 ms, so that the answer is given while the first load is
  // still under way.
  standIn().fail({ on: 'CheckInGetUserResponsesV2', delayMs: 300, afterWork: true });
  const queryKey = ['checkInResponses', [DAY], SUPPORTED_CHECK_IN_TYPES];
  const list = new QueryObserver(queryClient, { queryKey, queryFn: readDay });
  const shown = new Promise((resolve) => {
    // Waits for data with no fetch running, since an earlier state of the list may not be the
    // final one.
    list.subscribe(({ data, isFetching }) => data && !isFetching && resolve(data));
  });
  await answerCheckIn({ ...question, numericAnswer: 1 });
  expect(await shown).toContainEqual(
    expect.objectContaining({ scheduledCheckInId: question.scheduledCheckInId }),
  );
  list.destroy();
});
