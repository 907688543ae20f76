import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

/** Tells the log what went wrong, and the member what did not happen. */
export function reportFailedSave(line: string, error: Error, toast: string): void {
  logger.error(line, { message: error.message, stack: error.stack });
  Toast.show({ type: 'error', text1: toast, position: 'top', delay: 500 });
}
