import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { Toast } from '@/design-system/toast/Toast';
import { useOpening } from '@/lib/hooks/useOpening';

const NOT_SAVED = { type: 'error', text1: 'Your weight could not be saved. Please try again.' } as const;

/** A weigh-in of now. The sheet stays until the weight is saved. */
export function useWeighIn(onLogged: () => void) {
  const { isOpen, open, close } = useOpening();
  const { isPending: isSubmitting, mutateAsync: save } = useUpdateUserCurrentWeight();
  async function submit(value: number) {
    try {
      await save({ timestamp: Date.now(), value });
    } catch {
      return Toast.show(NOT_SAVED);
    }
    close();
    onLogged();
  }
  return {
    open: () => open(),
    sheet: {
      visible: isOpen,
      isSubmitting,
      onDismiss: close,
      onWeightSubmitted: submit,
    },
  };
}
