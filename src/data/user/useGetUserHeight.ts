import { useQuery } from '@apollo/client/react';

import { GetHeight } from './graphql/GetHeight';

/** The member's height in inches, once it is known. */
export const useGetUserHeight = (): number | undefined =>
  useQuery(GetHeight, { fetchPolicy: 'cache-and-network' }).data?.getHeight?.value?.value ?? undefined;
