/*
 * Asks whether the member has consented to one study, and to which version.
 */
import { graphql } from '@/data/gql';

export const GetConsent = graphql(`
  query GetConsent($input: StudyInfoByIdentifierParams!) {
    hasConsented(input: $input) {
      hasConsented
      version
    }
  }
`);
