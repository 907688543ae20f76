import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useAbandonChallenge, useJoinChallenge } from './useChallengeMutations';

const standIn = withStandIn();

test.each([
  ['JoinChallenge', useJoinChallenge],
  ['AbandonChallenge', useAbandonChallenge],
])('%s fails only when it has not worked', async (on, useChange) => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { result } = renderHook(useChange, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  const change = () => result.current.mutateAsync('heart-month');
  standIn().fail({ on, status: 502 });
  await act(() => expect(change()).rejects.toThrow('502'));
  // With `afterWork` the change must resolve in spite of the 502; `act` would pass on a rejection
  // and fail the test.
  standIn().fail({ on, status: 502, afterWork: true });
  await act(change);
});
