import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { UpdateZoneEndTimeMutationVariables } from '@/data/gql/graphql';

import { UpdateZoneEndTime } from './graphql/UpdateZoneEndTime';

export const updateZoneEndTime = (variables: UpdateZoneEndTimeMutationVariables) =>
  graphqlRequestClient.request(UpdateZoneEndTime, variables);
