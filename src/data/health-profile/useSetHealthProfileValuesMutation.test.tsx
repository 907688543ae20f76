import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { clearQueryCache, queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { HEALTH_PROFILE_QUERY_KEY, useHealthProfileValuesQuery } from './useHealthProfileValuesQuery';
import { useSetHealthProfileValuesMutation } from './useSetHealthProfileValuesMutation';
import { useStoredHealthProfile } from './useStoredHealthProfile';

const standIn = withStandIn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

// One login serves both tests, while the cache is emptied after each, so neither sees the other's
// profile.
beforeAll(() => doLogin('ann@example.com', 'sample-password'));
afterEach(clearQueryCache);

test('the next question begins with what was just saved, also when the profile cannot be loaded again', async () => {
  const { result } = renderHook(
    () => ({
      profile: useHealthProfileValuesQuery().data,
      save: useSetHealthProfileValuesMutation().mutateAsync,
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.profile).toBeDefined());
  const { dietApproach } = result.current.profile ?? {};
  // Refuses often enough to cover repeated attempts, so the new answer cannot come from loading
  // the profile again.
  standIn().fail({ on: 'GetHealthProfileValues', code: 'NOT_FOUND', times: 99 });
  await act(() => result.current.save({ sleepHours: '5-6' }));
  // The diet has to be there still: saving one answer must not lose the others.
  await waitFor(() => expect(result.current.profile).toMatchObject({ dietApproach, sleepHours: '5-6' }));
});

test('a form waits for the newest answers when those on the phone are old, and takes the old ones when none come', async () => {
  const keepOld = () => {
    const old = { medications: ['Old'] };
    // Dated a day back, far beyond the five minutes for which a profile counts as fresh.
    queryClient.setQueryData(HEALTH_PROFILE_QUERY_KEY, old, { updatedAt: Date.now() - 24 * 60 * 60_000 });
  };
  keepOld();
  const online = renderHook(useStoredHealthProfile, { wrapper });
  // The old answers are in the cache at this moment, but the form must not begin with them.
  expect(online.result.current.profile).toBeUndefined();
  await waitFor(() => expect(online.result.current.profile).toBeDefined());
  // An empty list shows that the backend's answer came, and not 'Old'.
  expect(online.result.current.profile?.medications).toEqual([]);
  online.unmount();

  // The load above replaced the old answers, so they are put back.
  keepOld();
  standIn().fail({ on: 'GetHealthProfileValues', code: 'NOT_FOUND' });
  const refused = renderHook(useStoredHealthProfile, { wrapper });
  await waitFor(() => expect(refused.result.current.profile?.medications).toEqual(['Old']));
});
