import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { answerCheckIn } from '@/data/check-ins/answerCheckIn';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import type { GLP1AdherenceSummary } from '@/data/glp1/GLP1AdherenceSummary';
import { useGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useNextDose } from './useNextDose';

const TODAY = '2025-06-18';
const NOON = `${TODAY}T12:00`;
withStandIn({ now: () => new Date(NOON).getTime() });

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
type Dose = ReturnType<typeof useCheckInsDataForProgramsSupportedTypes>['checkIns'][number];
/**
 * Answers the first question of a dose: 1 means taken, -1 on hold. submittedAt defaults to the
 * moment of the call; act lets the hooks take in the change before the test goes on.
 */
const answer = (
  { checkInId, content, scheduledCheckInId, type }: Dose,
  numericAnswer: number,
  submittedAt = Date.now(),
) =>
  act(() =>
    answerCheckIn({
      checkInId,
      questionId: content[0]!.id,
      scheduledCheckInId,
      submittedAt,
      type,
      numericAnswer,
    }),
  );

test('an overdue dose of an earlier day is told of until it is logged, and a summary that was kept overnight only tells of later days', async () => {
  atTime(NOON);
  await signInWithPassword('cleo@example.com', 'sample-password');
  // Four weeks before TODAY, yet within the summary's range.
  const overdue = {
    scheduledDate: '2025-05-21',
    scheduledAt: '2025-05-21T13:00:00.000Z',
    status: 'overdue',
    isActionable: true,
  };
  // The time has no zone and is read as local, so 00:01 is today on the phone and 23:59 of the
  // 17th is the day before, wherever the test runs.
  const summaryOf = (generatedAt: string): GLP1AdherenceSummary => ({
    rangeStart: '2025-05-07',
    rangeEnd: TODAY,
    generatedAt: new Date(generatedAt).toISOString(),
    behaviors: [],
    nextDose: overdue,
  });
  const { result, rerender } = renderHook(
    (summary: GLP1AdherenceSummary) => ({
      ...useNextDose(TODAY, summary),
      dose: useCheckInsDataForProgramsSupportedTypes(overdue.scheduledDate).checkIns.find(isGLP1Medication),
    }),
    { wrapper, initialProps: summaryOf(`${TODAY}T00:01`) },
  );
  // Needs no waiting: a summary of today is believed at once, before the phone's own check-ins are
  // loaded.
  expect(result.current.nextDose).toMatchObject(overdue);
  await waitFor(() => expect(result.current.dose).toBeDefined());
  // Stamped with the time at which the dose was due, so the answer goes to the 21st of May and not
  // to today.
  await answer(result.current.dose!, 1, Date.parse(overdue.scheduledAt));
  // The summary passed in still says overdue; "completed" comes from the answer on the phone.
  await waitFor(() => expect(result.current.nextDose?.status).toBe('completed'));

  // Now the summary is from yesterday and its dose does not lie after today, so it is put aside
  // and the schedule's dose of today takes its place.
  rerender(summaryOf('2025-06-17T23:59'));
  await waitFor(() => expect(result.current.nextDose?.scheduledDate).toBe(TODAY));

  // A dose of the 19th is still to come, so even yesterday's summary is believed about it.
  const later = { ...overdue, scheduledDate: '2025-06-19', scheduledAt: '2025-06-19T13:00:00.000Z' };
  rerender({ ...summaryOf('2025-06-17T23:59'), nextDose: later });
  expect(result.current.nextDose).toMatchObject(later);
});

test('before the summary is loaded anew, a dose that was taken is completed, and one on hold is not', async () => {
  atTime(NOON);
  await signInWithPassword('cleo@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({
      ...useNextDose(TODAY, useGLP1AdherenceSummary().summary),
      dose: useCheckInsDataForProgramsSupportedTypes(TODAY).checkIns.find(isGLP1Medication),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.nextDose?.status).toBe('overdue'));
  await waitFor(() => expect(result.current.dose).toBeDefined());
  const { dose } = result.current;
  await answer(dose!, 1);
  await waitFor(() => expect(result.current.nextDose?.status).toBe('completed'));
  // The same dose is answered again. For one that is logged but not taken the hook gives null, so
  // the "completed" of the first answer must go.
  await answer(dose!, -1);
  await waitFor(() => expect(result.current.nextDose).toBeNull());
});
