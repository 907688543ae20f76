/*
 * Loads the default check-ins for an input and gives the type of one such entry to other modules.
 * The reply is unwrapped to the list itself.
 */
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { GetDefaultCheckInConfigInput, GetDefaultCheckInConfigurationQuery } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';

import { GetDefaultCheckInConfiguration } from './graphql/GetDefaultCheckInConfiguration';

/**
 * Derived from the generated query result, so it follows the fields that the GraphQL document
 * selects.
 */
export type DefaultCheckInConfiguration =
  GetDefaultCheckInConfigurationQuery['getDefaultCheckInConfiguration'][number];

/** The check-ins that a goal brings along, or those of a member without one. */
export const getDefaultCheckInConfigurationQuery = tracer.wrap(
  'getDefaultCheckInConfigurationQuery',
  async (input: GetDefaultCheckInConfigInput) =>
    (await graphqlRequestClient.request(GetDefaultCheckInConfiguration, { input }))
      .getDefaultCheckInConfiguration,
);
