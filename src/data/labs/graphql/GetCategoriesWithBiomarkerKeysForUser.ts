/*
 * Asks for the member's biomarker categories, each with its biomarker keys.
 */
import { graphql } from '@/data/gql';

export const GetCategoriesWithBiomarkerKeysForUser = graphql(`
  query GetCategoriesWithBiomarkerKeysForUser {
    getCategoriesWithBiomarkerKeysForUser {
      key
      name
      description
      biomarkerKeys
    }
  }
`);
