/*
 * Holds the state of the weigh-in sheet and saves the weight that is entered there, stamped with a
 * time on the screen's day.
 */
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { Toast } from '@/design-system/toast/Toast';
import { getTimeOnDay } from '@/lib/dateHelper/getTimeOnDay';
import { useOpening } from '@/lib/hooks/useOpening';

const NOT_SAVED = { type: 'error', text1: 'Your weight could not be saved. Please try again.' } as const;

/** A weigh-in for the "yyyy-MM-dd" day of the screen. The sheet stays until the weight is saved. */
export function useWeighIn(today: string, onLogged: () => void) {
  const { isOpen, open, close } = useOpening();
  const { isPending: isSubmitting, mutateAsync: save } = useUpdateUserCurrentWeight();
  async function submit(value: number) {
    try {
      await save({ timestamp: getTimeOnDay(today), value });
    } catch {
      // Returns before close, so the sheet stays open and the member can send the weight again.
      return Toast.show(NOT_SAVED);
    }
    // onLogged runs only after a successful save, when there is something new to load.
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
