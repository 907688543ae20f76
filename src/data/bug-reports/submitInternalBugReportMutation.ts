import { BackendError } from '@/data/backend/BackendError';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import type { SubmitInternalBugReportInput } from '@/data/gql/graphql';
import { tracer } from '@/lib/instrumentation/tracer';
import { messageForMember } from '@/lib/network/messageForMember';

import { SubmitInternalBugReport } from './graphql/SubmitInternalBugReport';

const FAILED = 'Something went wrong while sending the report.';

/** Only the message is handed on: the rest may hold the picture of a member's screen. */
export function toSafeError(failure: unknown): Error {
  // Without an answer, the request itself knows best what has gone wrong.
  const ownMessage = failure instanceof BackendError && !failure.response ? failure.message : undefined;
  return new Error(ownMessage ?? messageForMember(failure) ?? FAILED);
}

/** Files an issue for the team and gives its name and address. */
export const submitInternalBugReportMutation = tracer.wrap(
  'submitInternalBugReportMutation',
  async (input: SubmitInternalBugReportInput) => {
    try {
      const { submitInternalBugReport } = await graphqlRequestClient.request(SubmitInternalBugReport, {
        input,
      });
      return submitInternalBugReport;
    } catch (failure) {
      throw toSafeError(failure);
    }
  },
);
