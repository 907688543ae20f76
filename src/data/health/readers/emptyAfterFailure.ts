import { logger } from '@/lib/instrumentation/logger';

import type { HealthReadOptions } from '../getHealthData';

/** A reader whose failure is logged and costs nothing but its own data. */
export const emptyAfterFailure =
  <Item>(message: string, read: (options: HealthReadOptions) => Promise<Item[]>) =>
  async (options: HealthReadOptions = {}): Promise<Item[]> => {
    try {
      return await read(options);
    } catch (error) {
      const isError = error instanceof Error;
      logger.error(message, {
        errorMessage: isError ? error.message : error,
        error,
        ...(isError && { stack: error.stack }),
      });
      return [];
    }
  };
