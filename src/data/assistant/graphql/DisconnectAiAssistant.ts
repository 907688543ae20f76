/*
 * Ends the one connection whose id is given.
 */
import { graphql } from '@/data/gql';

export const DisconnectAiAssistant = graphql(`
  mutation DisconnectAiAssistant($connectionId: ID!) {
    disconnectAiAssistant(connectionId: $connectionId)
  }
`);
