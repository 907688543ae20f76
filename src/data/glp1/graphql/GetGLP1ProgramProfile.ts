/*
 * Query for the program profile; it takes no arguments and selects five fields.
 */
import { graphql } from '@/data/gql';

export const GetGLP1ProgramProfile = graphql(`
  query GetGLP1ProgramProfile {
    glp1ProgramProfile {
      treatmentState
      medicationName
      medicationStartDate
      doseAmount
      doseFrequency
    }
  }
`);
