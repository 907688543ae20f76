import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { toConfigurationInput } from '@/data/check-ins/CheckInConfigEntry';
import { useSetCheckInConfigurationMutation } from '@/data/check-ins/useSetCheckInConfigurationMutation';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useGLP1SymptomContext } from './useGLP1SymptomContext';

withStandIn();

test('symptoms belong to the dose of the new day as soon as the member has changed it', async () => {
  await signInWithPassword('cleo@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({
      ...useGLP1SymptomContext({ enabled: true }),
      change: useSetCheckInConfigurationMutation().mutateAsync,
    }),
    {
      wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
    },
  );
  await waitFor(() => expect(result.current.context).not.toBeNull());
  // Read only once the context has loaded: taken earlier it would be undefined, and the last
  // expectation would pass on the first load alone.
  const before = result.current.context?.scheduledCheckInId;
  // The new weekday stays within 1 to 7 and differs from the old one: 3 becomes 4, 7 becomes 1,
  // and a missing day counts as 0 and becomes 1.
  await act(() =>
    result.current.change((present) =>
      present.map(toConfigurationInput).map((input) => ({
        ...input,
        scheduleUpdates: input.scheduleUpdates.map((schedule) =>
          input.checkInId === 'glp1-medication'
            ? { ...schedule, dayOfWeek: ((schedule.dayOfWeek ?? 0) % 7) + 1 }
            : schedule,
        ),
      })),
    ),
  );
  await waitFor(() => expect(result.current.context?.scheduledCheckInId).not.toBe(before));
});
