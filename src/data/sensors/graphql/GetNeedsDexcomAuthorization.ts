/*
 * Reads one flag; `id` says to which member it belongs.
 */
import { graphql } from '@/data/gql';

export const GetNeedsDexcomAuthorization = graphql(`
  query GetNeedsDexcomAuthorization {
    me {
      id
      showDexcomSetupPrompt
    }
  }
`);
