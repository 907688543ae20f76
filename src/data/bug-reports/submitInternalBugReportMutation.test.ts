/*
 * Makes the report fail in two ways and checks the message handed on: the request's own when no
 * answer came, and the fixed text of the mutation after a 502.
 */
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { submitInternalBugReportMutation } from './submitInternalBugReportMutation';

const standIn = withStandIn();

test.each([
  [{ offline: true }, 'Network request failed'],
  [{ status: 502 }, 'Something went wrong while sending the report.'],
])('a report that fails with %j says "%s"', async (fault, message) => {
  await signInWithPassword('ann@example.com', 'sample-password');
  standIn().fail({ on: 'SubmitInternalBugReport', ...fault });
  await expect(submitInternalBugReportMutation({ description: 'Gone' })).rejects.toEqual(new Error(message));
});
