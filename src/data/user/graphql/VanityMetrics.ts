/*
 * Reads two figures, joinDate and logCount, and needs no variables.
 */
import { graphql } from '@/data/gql';

export const VanityMetrics = graphql(`
  query VanityMetrics {
    vanityMetrics {
      joinDate
      logCount
    }
  }
`);
