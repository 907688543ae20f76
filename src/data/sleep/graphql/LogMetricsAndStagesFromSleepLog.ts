/*
 * Asks the backend in one request for a night's glucose figures and its sleep stages, both by the
 * same log id.
 */
import { graphql } from '@/data/gql';

export const LogMetricsAndStagesFromSleepLog = graphql(`
  query LogMetricsAndStagesFromSleepLog($id: String!) {
    getSleepLog(id: $id) {
      stats {
        glucoseAvg
        glucoseWaking
      }
    }
    getSleepLogStages(id: $id) {
      type
      start
      end
    }
  }
`);
