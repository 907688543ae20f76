import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { answerCheckIn } from '@/data/check-ins/answerCheckIn';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { useGLP1AdherenceSummary } from '@/data/glp1/useGLP1AdherenceSummary';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useNextDose } from './useNextDose';

const TODAY = '2025-06-18';
const NOON = `${TODAY}T12:00`;
withStandIn({ now: () => new Date(NOON).getTime() });

test('before the summary is loaded anew, a dose that was taken is completed, and one on hold is not', async () => {
  atTime(NOON);
  await signInWithPassword('cleo@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({
      ...useNextDose(TODAY, useGLP1AdherenceSummary().summary),
      dose: useCheckInsDataForProgramsSupportedTypes(TODAY).checkIns.find(isGLP1Medication),
    }),
    {
      wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
    },
  );
  await waitFor(() => expect(result.current.nextDose?.status).toBe('overdue'));
  await waitFor(() => expect(result.current.dose).toBeDefined());
  const { checkInId, content, scheduledCheckInId, type } = result.current.dose!;
  const answer = (numericAnswer: number) =>
    act(() =>
      answerCheckIn({
        checkInId,
        questionId: content[0]!.id,
        scheduledCheckInId,
        submittedAt: Date.now(),
        type,
        numericAnswer,
      }),
    );
  await answer(1);
  await waitFor(() => expect(result.current.nextDose?.status).toBe('completed'));
  await answer(-1);
  await waitFor(() => expect(result.current.nextDose).toBeNull());
});
