import '@test/signedOutPhone';
import { ApolloProvider } from '@apollo/client/react';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { storage } from '@/lib/storage/storage';
import { withStandIn } from '@test/withStandIn';

import { useCheckLibreConnection } from './useCheckLibreConnection';
import { restoreLibreConnectionFromDisk, useLibreConnection } from './useLibreConnection';

const standIn = withStandIn();
const wrapper = ({ children }: { children: ReactNode }) => (
  <ApolloProvider client={cacheClient}>
    <QueryClientProvider client={queryClient}>
      <MeProvider>{children}</MeProvider>
    </QueryClientProvider>
  </ApolloProvider>
);

test('the connection is kept over a restart, and takes over what earlier versions have stored', async () => {
  useLibreConnection.getState().setLibreLinkAccountConnectionCompleted();
  const { startedTime } = useLibreConnection.getState();
  // Plain setState goes round the store's own setters, so memory is emptied while the copy on disk
  // stays.
  useLibreConnection.setState({ started: false, startedTime: 0 });
  await restoreLibreConnectionFromDisk();
  expect(useLibreConnection.getState()).toMatchObject({ started: true, connected: false, startedTime });

  // This separate flag outranks the stored connection, whose connected was still false a moment
  // ago.
  storage.set('SKIP_LIBRE_SETUP', 'true');
  await restoreLibreConnectionFromDisk();
  expect(useLibreConnection.getState()).toMatchObject({ connected: true, hasData: true, isRestored: true });
  expect(storage.contains('SKIP_LIBRE_SETUP')).toBe(false);
});

test('after a sign-in the phone knows what the backend knows of the connection', async () => {
  await act(() => doLogin('ann@example.com', 'sample-password'));
  renderHook(useCheckLibreConnection, { wrapper });
  await waitFor(() =>
    expect(useLibreConnection.getState()).toMatchObject({ connected: true, hasData: true }),
  );
  // Set up before the flag changes below, because that change is what sends the next query.
  standIn().fail({ on: 'GetSensorStatus', code: 'NOT_FOUND' });
  // The hook ignores a change of skipped while connected is true, so this has to come first. It
  // leaves hasData true, so the false expected at the end must come from the hook.
  act(() => useLibreConnection.getState().setIsConnected(false));
  act(() => useLibreConnection.getState().setSkipLibreConnection(false));
  await waitFor(() =>
    expect(useLibreConnection.getState()).toMatchObject({ connected: false, hasData: false }),
  );
});
