/*
 * Asks for a signature and sends no variables with the request.
 */
import { graphql } from '@/data/gql';

export const GenerateHelpScoutSignature = graphql(`
  query GenerateHelpScoutSignature {
    generateHelpScoutSignature
  }
`);
