/*
 * The answer is the id of a job to poll; toVariables fills one of the three optional variables.
 */
import { graphql } from '@/data/gql';

export const GenerateContextBasedInsight = graphql(`
  mutation GenerateContextBasedInsight($contextType: String!, $logId: String, $zoneId: String, $date: Date) {
    generateContextBasedInsight(contextType: $contextType, logId: $logId, zoneId: $zoneId, date: $date)
  }
`);
