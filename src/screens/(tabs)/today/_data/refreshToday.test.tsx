/*
 * Checks how refreshToday reports trouble: a refresh that succeeds sends no error report, and one
 * that the backend forbids sends exactly one.
 */
import '@test/signedOutPhone';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { withStandIn } from '@test/withStandIn';

import { refreshToday } from './refreshToday';

jest.mock('@/lib/instrumentation/sendErrorReport', () => ({ sendErrorReport: jest.fn() }));
const standIn = withStandIn();

test('a refresh that is refused is reported once', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  await refreshToday();
  expect(sendErrorReport).not.toHaveBeenCalled();
  // Refused without limit, so that no repeated request could succeed and hide the error.
  standIn().fail({ on: 'PaginatedHealthMetricsInRange', code: 'FORBIDDEN', times: Infinity });
  await refreshToday();
  expect(sendErrorReport).toHaveBeenCalledTimes(1);
});
