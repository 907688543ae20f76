/*
 * Asks the backend to remove a push token, which is named by its value.
 */
import { graphql } from '@/data/gql';

export const RemoveNotificationToken = graphql(`
  mutation RemoveNotificationToken($token: String!) {
    removeNotificationToken(input: { token: $token })
  }
`);
