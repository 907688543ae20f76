import { useState } from 'react';

import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { Toast } from '@/design-system/toast/Toast';

const NOT_SAVED = { type: 'error', text1: 'Your weight could not be saved. Please try again.' } as const;

/** A weigh-in of now. The sheet stays until the weight is saved. */
export function useWeighIn(onLogged: () => void) {
  const [isVisible, setIsVisible] = useState(false);
  const { isPending: isSubmitting, mutateAsync: save } = useUpdateUserCurrentWeight();
  async function submit(value: number) {
    try {
      await save({ timestamp: Date.now(), value });
    } catch {
      return Toast.show(NOT_SAVED);
    }
    setIsVisible(false);
    onLogged();
  }
  return {
    open: () => setIsVisible(true),
    sheet: {
      visible: isVisible,
      isSubmitting,
      onDismiss: () => setIsVisible(false),
      onWeightSubmitted: submit,
    },
  };
}
