import { Database } from '@/lib/database/Database';
import { logger } from '@/lib/instrumentation/logger';
import { openSqlite } from '@/platform/sqlite';

import { appSchema } from './appSchema';

/** The member's data on this phone: a mirror of the backend, and what still has to get there. */
export const database = new Database(openSqlite('tidera'), appSchema, (error) =>
  logger.error('Database failed to setup', { error }),
);
