/*
 * The mutation that `submitInternalBugReportMutation` sends; both selected fields reach its
 * caller.
 */
import { graphql } from '@/data/gql';

export const SubmitInternalBugReport = graphql(`
  mutation SubmitInternalBugReport($input: SubmitInternalBugReportInput!) {
    submitInternalBugReport(input: $input) {
      issueIdentifier
      issueUrl
    }
  }
`);
