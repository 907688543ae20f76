import { useNavigation } from '@react-navigation/native';

import { useOnboardingMachine } from '@/data/start-up/useOnboardingMachine';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

/**
 * Gives the function that stores an answer and then opens the next step. When that fails the member hears of it, but no
 * step is worth holding them up.
 */
export function useSaveAnswer() {
  const machine = useOnboardingMachine();
  const { isFocused } = useNavigation();
  return async (what: string, save: () => Promise<unknown>, answer?: { sex?: string }): Promise<void> => {
    try {
      await save();
    } catch (error) {
      Toast.show({ type: 'error', text1: 'Error saving your goals. Please try again.' });
      const errorMessage = error instanceof Error ? error.message : null;
      logger.error(`Error saving ${what}`, { errorMessage, error });
    }
    // The member may have gone to another step meanwhile.
    if (isFocused()) machine?.send({ type: 'NEXT', ...answer });
  };
}
