/*
 * `priority` carries what set off the refresh. `startDate` may be left out, and an `error` comes
 * within the normal answer.
 */
import { graphql } from '@/data/gql';

export const RefreshSensorDataWithStatus = graphql(`
  mutation RefreshSensorDataWithStatus($priority: String!, $startDate: Date) {
    refreshSensorDataWithStatus(input: { priority: $priority, startDate: $startDate }) {
      recordsImported
      mostRecentValue
      nextScheduledScrape
      error
      errorWhileRefreshing
      nextAllowedScrape
    }
  }
`);
