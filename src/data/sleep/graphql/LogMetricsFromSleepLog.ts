/*
 * Asks for the glucose figures of one sleep log, without its stages.
 */
import { graphql } from '@/data/gql';

export const LogMetricsFromSleepLog = graphql(`
  query LogMetricsFromSleepLog($id: String!) {
    getSleepLog(id: $id) {
      stats {
        glucoseAvg
        glucoseWaking
      }
    }
  }
`);
