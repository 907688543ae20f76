/*
 * Runs Loaded against a real query client, with `ask` scripting one answer at a time. The steps
 * build on each other's cache: failure, retry with an empty answer, then a failed refetch.
 */
import { QueryClient, QueryClientProvider, useQuery } from '@tanstack/react-query';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Loaded } from './Loaded';

/**
 * With the default retries and their growing pauses, the error would come too late for
 * `findByText`.
 */
const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
const ask = jest.fn<Promise<string[]>, []>();

/** Answers with an empty list until it knows better. */
function Habits() {
  // The `[]` below stands in for a missing answer, so without the query's flags a pending request
  // would read as "No habits".
  const query = useQuery({ queryKey: ['habits'], queryFn: ask });
  return (
    <Loaded failure="Your habits could not be loaded" of={{ ...query, data: query.data ?? [] }}>
      {(habits) => <Text>{habits.join() || 'No habits'}</Text>}
    </Loaded>
  );
}

test('says "none" only when there is none', async () => {
  ask.mockRejectedValueOnce(new Error('offline'));
  render(<Habits />, {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await screen.findByText('Your habits could not be loaded');

  ask.mockResolvedValueOnce([]);
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('No habits')).toBeTruthy();

  ask.mockRejectedValueOnce(new Error('offline'));
  await act(() => client.refetchQueries());
  // Proves that the refetch really failed; otherwise the next check would pass without testing
  // anything.
  expect(client.getQueryState(['habits'])?.status).toBe('error');
  expect(screen.getByText('No habits')).toBeTruthy();
});
