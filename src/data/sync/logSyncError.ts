import { logger } from '@/lib/instrumentation/logger';

/** No network, no session, a backend that is being replaced, or a member who has left: none of it is a fault. */
const PASSING_FAILURES = [
  'Network request',
  'no_access_token',
  'Code: 502',
  'The database was emptied',
  'The member has signed out',
];

export function logSyncError(
  message: string | undefined,
  datasetName: string,
  prefix = '[syncDatabase]',
): void {
  const isPassing = PASSING_FAILURES.some((text) => message?.includes(text));
  const line = `${prefix} Rejected sync in ${datasetName}`;
  logger[isPassing ? 'warn' : 'error'](line, { message });
}
