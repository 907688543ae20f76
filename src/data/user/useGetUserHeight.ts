import { useQuery } from '@apollo/client/react';

import { GetHeight } from './graphql/GetHeight';

/** The member's height in inches; null when they have told none, and nothing until that is known. */
export function useGetUserHeight(): number | null | undefined {
  const { data } = useQuery(GetHeight, { fetchPolicy: 'cache-and-network' });
  return data && (data.getHeight?.value?.value ?? null);
}
