/*
 * Pairs a check-in with its default schedules, for both queries of default configurations.
 */
import { graphql } from '@/data/gql';

export const DefaultCheckInConfigurationFragment = graphql(`
  fragment DefaultCheckInConfigurationFragment on DefaultCheckInConfiguration {
    checkIn {
      ...CheckInV2Fragment
    }
    schedules {
      ...UserCheckInScheduleFragment
    }
  }
`);
