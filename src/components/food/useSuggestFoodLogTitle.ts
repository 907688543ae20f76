/*
 * Asks for a meal title in a mutation that answers a failure and an empty result with the same
 * toast.
 */
import { useMutation } from '@tanstack/react-query';

import { suggestFoodLogTitleMutation } from '@/data/logs/graphql/SuggestFoodLogTitle';
import { Toast } from '@/design-system/toast/Toast';

const sayThatThereIsNone = () =>
  Toast.show({ type: 'error', text1: 'Could not generate title. Try again later.' });

/** Asks the backend for a title of a meal with these foods. */
export const useSuggestFoodLogTitle = ({ onSuccess }: { onSuccess?: (title: string | null) => void } = {}) =>
  useMutation({
    mutationFn: suggestFoodLogTitleMutation,
    onSuccess: (title) => {
      if (!title) sayThatThereIsNone();
      // Runs for an empty title too, so the caller must cope with null. After an error it does not
      // run.
      onSuccess?.(title);
    },
    onError: sayThatThereIsNone,
  });
