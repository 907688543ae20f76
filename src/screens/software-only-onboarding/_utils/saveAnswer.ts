import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

/** Stores an answer. When that fails the member hears of it, but no step is worth holding them up. */
export async function saveAnswer(what: string, save: () => Promise<unknown>): Promise<void> {
  try {
    await save();
  } catch (error) {
    Toast.show({ type: 'error', text1: 'Error saving your goals. Please try again.' });
    const errorMessage = error instanceof Error ? error.message : null;
    logger.error(`Error saving ${what}`, { errorMessage, error });
  }
}
