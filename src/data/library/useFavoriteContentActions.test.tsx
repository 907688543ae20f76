/*
 * Renders the favourites hook with the real cache client and checks a toggle whose write succeeds
 * while its answer is lost.
 */
import { ApolloProvider } from '@apollo/client';
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { cacheClient } from '@/data/backend/cacheClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { useFavoriteContentActions } from './useFavoriteContentActions';

const standIn = withStandIn();

test('a favourite that was kept shows, though its answer was lost', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const { result } = renderHook(useFavoriteContentActions, {
    wrapper: ({ children }) => <ApolloProvider client={cacheClient}>{children}</ApolloProvider>,
  });
  // `toggleFavorite` changes nothing on screen until a list has been read.
  await waitFor(() => expect(result.current.loading).toBe(false));
  standIn().fail({ on: 'AddFavoriteContent', afterWork: true, offline: true });
  // False means not yet a favourite, so this adds it; the promise also covers the read afterwards.
  await act(() => result.current.toggleFavorite('sample-recipe', 'Soup', false));
  expect(result.current.favorites).toContain('sample-recipe');
});
