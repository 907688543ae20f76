/*
 * Mounts a second user of a query at the moment the query has failed, with the app's own client,
 * and checks that the failure stays on screen without another request.
 */
import { QueryClientProvider, useQuery } from '@tanstack/react-query';
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { delay } from '@/lib/promiseHelper';

import { queryClient } from './queryClient';

test('a part that shows once a query has failed does not ask anew, which would take it away again', async () => {
  const queryFn = jest.fn(() => Promise.reject(new Error('Backend error (Code: 502)')));
  const useGoals = () => useQuery({ queryKey: ['goals of a test'], queryFn, retry: false });
  const Goals = () => <Text>{useGoals().isError ? 'no goals' : 'goals'}</Text>;
  const Page = () => (useGoals().isLoading ? <Text>wait</Text> : <Goals />);
  render(
    <QueryClientProvider client={queryClient}>
      <Page />
    </QueryClientProvider>,
  );
  await waitFor(() => expect(queryFn).toHaveBeenCalled());
  // A request made by the late mount would start within this wait and be counted below.
  await delay(200);
  expect(screen.getByText('no goals')).toBeTruthy();
  expect(queryFn).toHaveBeenCalledTimes(1);
});
