import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { queryClient } from '@/data/backend/queryClient';

import { useGetResultsForUser } from './useGetResultsForUser';

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a visit shows at once what is known of it; a new one is loading rather than without results', () => {
  jest.spyOn(graphqlRequestClient, 'request').mockReturnValue(new Promise(() => {}));
  queryClient.setQueryData(['resultsForUser', undefined], [{ id: 'result', visitId: 'old' }]);
  const open = (visitId: string) =>
    renderHook(() => useGetResultsForUser(visitId), { wrapper }).result.current;
  expect(open('old').data).toHaveLength(1);
  expect(open('new')).toMatchObject({ data: undefined, isLoading: true });
});
