/*
 * Asks for both makers in one request, and tells a supported shipping address apart from the
 * requirements as a whole.
 */
import { graphql } from '@/data/gql';

export const GetCgmRequirementsMet = graphql(`
  query GetCgmRequirementsMet {
    getCgmRequirementsMetV2 {
      dexcom {
        hasSupportedShippingAddress
        requirementsMet
      }
      abbott {
        hasSupportedShippingAddress
        requirementsMet
      }
    }
  }
`);
