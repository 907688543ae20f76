/*
 * Asks for the whole biomarker catalogue, with the ranges by sex and by age. `BiomarkerDefinition`
 * is derived from this selection, so a field removed here also disappears from that type.
 */
import { graphql } from '@/data/gql';

export const GetAllBiomarkers = graphql(`
  query GetAllBiomarkers {
    getAllBiomarkers {
      key
      name
      description
      categories
      optional
      presentationRange {
        from
        to
      }
      referenceRange {
        male {
          above
          below
        }
        female {
          above
          below
        }
        ageRanges {
          minAge
          maxAge
          male {
            above
            below
          }
          female {
            above
            below
          }
        }
      }
    }
  }
`);
