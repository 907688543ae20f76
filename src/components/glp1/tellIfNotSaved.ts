import { Toast } from '@/design-system/toast/Toast';

/** For what shows at once and goes back by itself when the backend refuses it: the member hears why. */
export async function tellIfNotSaved(saving: Promise<boolean>): Promise<void> {
  if (!(await saving))
    Toast.show({ type: 'error', text1: 'Your change could not be saved. Please try again.' });
}
