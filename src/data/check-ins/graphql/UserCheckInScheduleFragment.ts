/*
 * Selects the four fields that make up the CheckInSchedule type.
 */
import { graphql } from '@/data/gql';

export const UserCheckInScheduleFragment = graphql(`
  fragment UserCheckInScheduleFragment on UserCheckInSchedule {
    trigger
    activeAt
    notificationEnabled
    dayOfWeek
  }
`);
