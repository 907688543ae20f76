/*
 * Asks for the server's link and the connected assistants in one request.
 */
import { graphql } from '@/data/gql';

export const AiAssistantConnections = graphql(`
  query AiAssistantConnections {
    aiAssistantServerUrl
    aiAssistantConnections {
      id
      kind
      appName
      appHost
      connectedAt
      lastUsedAt
      status
    }
  }
`);
