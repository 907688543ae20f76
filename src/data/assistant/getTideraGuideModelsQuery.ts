/*
 * Fetches the models on offer and unwraps the answer; a failed request rejects.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';

import { GetTideraGuideModels } from './graphql/GetTideraGuideModels';

export const getTideraGuideModelsQuery = async () =>
  (await graphqlRequestClient.request(GetTideraGuideModels)).getTideraGuideModels;
