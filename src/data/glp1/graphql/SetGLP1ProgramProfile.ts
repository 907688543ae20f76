/*
 * Mutation that stores profile input and selects the same five fields as the profile query.
 */
import { graphql } from '@/data/gql';

export const SetGLP1ProgramProfile = graphql(`
  mutation SetGLP1ProgramProfile($input: SetGLP1ProgramProfileInput!) {
    setGLP1ProgramProfile(input: $input) {
      treatmentState
      medicationName
      medicationStartDate
      doseAmount
      doseFrequency
    }
  }
`);
