import { logger } from '@/lib/instrumentation/logger';

import { failureText } from './failureText';

/** No network, no session, or a backend that is being replaced: all of it passes. */
const PASSING_FAILURES = ['Network request', 'no_access_token', 'Code: 502'];

export function logSyncError(
  message: string | undefined,
  datasetName: string,
  prefix = '[syncDatabase]',
): void {
  const isPassing = PASSING_FAILURES.some((text) => message?.includes(text));
  const line = `${prefix} Rejected sync in ${datasetName}`;
  logger[isPassing ? 'warn' : 'error'](line, { message: message && failureText(message) });
}
