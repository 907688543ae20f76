/*
 * Selects a chosen check-in with its schedules and an id apart from the check-in's own.
 */
import { graphql } from '@/data/gql';

export const UserCheckInConfigurationFragment = graphql(`
  fragment UserCheckInConfigurationFragment on UserCheckInConfiguration {
    id
    checkIn {
      ...CheckInV2Fragment
    }
    schedules {
      ...UserCheckInScheduleFragment
    }
  }
`);
