/*
 * Shows a bottom sheet in which a weight is entered, and saves it with the current moment as its
 * timestamp. The parent owns the visibility: this component only reports a dismissal or a
 * successful save, and the parent decides whether to close. Opening, dismissing and pressing save
 * are each sent to analytics.
 */
import { useEffect } from 'react';

import { LatestWeight } from '@/components/weight/LatestWeight';
import { WeightCheckInModalRenderer } from '@/components/weight/WeightCheckInModalRenderer';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { Toast } from '@/design-system/toast/Toast';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface TrendsWeightCheckInModalProps {
  visible: boolean;
  onDismiss: () => void;
  /** Once the weight is saved. */
  onWeightSubmitted?: (weight: number) => void;
}

/** Takes a weight of today. It stays open when the weight could not be saved. */
export function TrendsWeightCheckInModal({
  onDismiss,
  onWeightSubmitted,
  visible,
}: TrendsWeightCheckInModalProps) {
  // Serves analytics only; the form gets its previous value from LatestWeight. A missing value and
  // 0 both count as none.
  const hasPreviousValue = !!useMostRecentWeightData()?.value;
  const { isPending, mutateAsync } = useUpdateUserCurrentWeight();

  // The modal can stay mounted while hidden, so opening is told by the flag and not by mounting.
  useEffect(() => {
    if (visible) posthogCapture('Trends - Weight Modal Opened', { hasPreviousValue });
  }, [hasPreviousValue, visible]);

  const dismiss = () => {
    posthogCapture('Trends - Weight Modal Dismissed', { hasPreviousValue });
    onDismiss();
  };
  const submit = async (weight: number) => {
    posthogCapture('Trends - Weight - Save Button Pressed', { weight, hasPreviousValue });
    // The await matters: the parent hears of the weight only after the save has succeeded, and a
    // rejected save lands in the catch, which leaves the sheet as it is.
    try {
      await mutateAsync({ timestamp: Date.now(), value: weight });
      onWeightSubmitted?.(weight);
    } catch {
      // The update has logged its failure.
      Toast.show({ type: 'error', text1: 'Your weight could not be saved', text2: 'Please try again.' });
    }
  };
  return (
    <BottomSheetModal defaultPadding isVisible={visible} onBackdropPress={dismiss}>
      <LatestWeight>
        {(previousValue) => (
          <WeightCheckInModalRenderer
            isSubmitting={isPending}
            onDismiss={dismiss}
            onSubmit={submit}
            previousValue={previousValue}
          />
        )}
      </LatestWeight>
    </BottomSheetModal>
  );
}
