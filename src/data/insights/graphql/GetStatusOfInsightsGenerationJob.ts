/*
 * Polled by waitForInsightsJob, with a second's pause, while the status is Processing.
 */
import { graphql } from '@/data/gql';

export const GetStatusOfInsightsGenerationJob = graphql(`
  query GetStatusOfInsightsGenerationJob($jobId: String!) {
    getStatusOfInsightsGenerationJob(jobId: $jobId) {
      jobId
      status
    }
  }
`);
