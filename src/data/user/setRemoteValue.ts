import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';

import { SetUserValue } from './graphql/SetUserValue';

/** Stores one of the member's values with the backend only: what screens show does not change. */
export const setRemoteValue = (key: string, value: unknown) =>
  graphqlRequestClient.request(SetUserValue, { input: { key, value } });
