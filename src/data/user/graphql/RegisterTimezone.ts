/*
 * Registers a time zone by its name, such as Europe/Berlin.
 */
import { graphql } from '@/data/gql';

export const RegisterTimezone = graphql(`
  mutation RegisterTimezone($timezone: String!) {
    registerUserTimezone(input: { timezone: $timezone })
  }
`);
