import { useQuery } from '@apollo/client/react';

import { GetHeight } from './graphql/GetHeight';

/** The member's height in inches; null when they have told none. */
export function useUserHeightQuery() {
  const { data, loading, refetch } = useQuery(GetHeight, {
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  return {
    data: data && (data.getHeight?.value?.value ?? null),
    isPending: !data && loading,
    isLoadingError: !data && !loading,
    refetch: () => refetch().catch(() => undefined), // it has failed once more, and says so in the result
  };
}
