/*
 * Moves the end of a zone in the backend and returns the resulting range.
 */
import { graphql } from '@/data/gql';

export const UpdateZoneEndTime = graphql(`
  mutation updateZoneEndTime($zoneId: String!, $endTime: Timestamp!) {
    updateZoneEndTime(input: { zoneId: $zoneId, endTime: $endTime }) {
      id
      range
    }
  }
`);
