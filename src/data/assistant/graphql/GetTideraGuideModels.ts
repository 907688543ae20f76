/*
 * Asks for the models on offer and the default one.
 */
import { graphql } from '@/data/gql';

export const GetTideraGuideModels = graphql(`
  query GetTideraGuideModels {
    getTideraGuideModels {
      availableModels {
        id
        name
      }
      defaultModel
    }
  }
`);
