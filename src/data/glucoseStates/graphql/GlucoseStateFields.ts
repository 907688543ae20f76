/*
 * The fields of a glucose state, shared by the queries that spread this fragment; peak and bottom
 * are nested.
 */
import { graphql } from '@/data/gql';

export const GlucoseStateFields = graphql(`
  fragment GlucoseStateFields on GlucoseState {
    id
    type
    startTime
    endTime
    unroundedStartTime
    unroundedEndTime
    peak {
      value
      time
    }
    bottom {
      value
      time
    }
    previousState
    threshold
    baseline
  }
`);
