/*
 * Checks that the consent shown follows what the backend stored, even when the call that stored it
 * rejects. It signs in, flips the consent while the reply fails, and waits for the new value.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { withStandIn } from '@test/withStandIn';

import { useTideraGuideConsent } from './useTideraGuideConsent';

const standIn = withStandIn();

test('a consent that was stored counts, also when the reply to it was lost', async () => {
  await doLogin('ben@example.com', 'sample-password');
  const { result } = renderHook(useTideraGuideConsent, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <MeProvider>{children}</MeProvider>
      </QueryClientProvider>
    ),
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  // The test flips whatever value it finds, so it does not depend on how the account starts out.
  const before = result.current.hasConsented;
  standIn().fail({ on: 'SetUserValue', status: 502, afterWork: true });
  await act(() => expect(result.current.setConsent(!before)).rejects.toThrow('502'));
  // The rejection skips the local write, so only the refresh that follows a failure can bring the
  // new value here.
  await waitFor(() => expect(result.current.hasConsented).toBe(!before));
});
