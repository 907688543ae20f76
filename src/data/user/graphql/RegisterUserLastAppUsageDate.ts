/*
 * Registers a visit without variables, so no date is sent along.
 */
import { graphql } from '@/data/gql';

export const RegisterUserLastAppUsageDate = graphql(`
  mutation RegisterUserLastAppUsageDate {
    registerUserLastAppUsageDate
  }
`);
