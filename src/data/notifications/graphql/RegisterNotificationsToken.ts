/*
 * Registers a push token with the backend; the answer has no fields to select.
 */
import { graphql } from '@/data/gql';

export const RegisterNotificationsToken = graphql(`
  mutation RegisterNotificationsToken($token: String!) {
    registerNotificationsToken(input: { token: $token })
  }
`);
