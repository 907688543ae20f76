/*
 * Asks for a weigh-in in a bottom sheet. LatestWeight holds the form back until the last weight is
 * loaded, so the form never starts from a value that changes under it later; a failed load shows
 * inside the sheet. The caller owns visibility, saving and the submitting state.
 */
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';

import { LatestWeight } from './LatestWeight';
import { WeightCheckInModalRenderer } from './WeightCheckInModalRenderer';

interface ProgramsWeightCheckInModalProps {
  visible: boolean;
  onDismiss: () => void;
  /** Gets pounds. What is saved, and when the sheet closes, is up to the caller. */
  onWeightSubmitted: (weight: number) => unknown;
  isSubmitting: boolean;
}

export function ProgramsWeightCheckInModal({
  visible,
  onDismiss,
  onWeightSubmitted,
  isSubmitting,
}: ProgramsWeightCheckInModalProps) {
  return (
    <BottomSheetModal defaultPadding isVisible={visible} onBackdropPress={onDismiss}>
      <LatestWeight>
        {(previousValue) => (
          <WeightCheckInModalRenderer
            isSubmitting={isSubmitting}
            onDismiss={onDismiss}
            onSubmit={onWeightSubmitted}
            previousValue={previousValue}
          />
        )}
      </LatestWeight>
    </BottomSheetModal>
  );
}
