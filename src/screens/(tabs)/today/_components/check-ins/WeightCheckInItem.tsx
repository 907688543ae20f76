/*
 * Shows the weigh-in as a row with a modal beside it. The row and its inline button both open the
 * modal through useWeightCheckInHandler, which also takes the submitted weight and holds the
 * submitting state. The parent is kept informed of two things: a completed check-in, and whether
 * this row's modal is open.
 */
import { useEffect } from 'react';

import { ProgramsWeightCheckInModal } from '@/components/weight/ProgramsWeightCheckInModal';
import { useWeightCheckInHandler } from '@/data/check-ins/useWeightCheckInHandler';
import { TideraButton } from '@/design-system/buttons/TideraButton';

import type { CheckInItemProps } from './CheckInItemProps';
import { CheckInListItem } from './CheckInListItem';

/** Opens the sheet for a weigh-in, also when the day has one already. */
export function WeightCheckInItem({
  checkIn,
  isUpcoming,
  onCheckInCompleted,
  onModalStateChange,
  onWidgetCheckInEvent,
}: CheckInItemProps) {
  const { isComplete, scheduledCheckInId } = checkIn;
  const { closeWeightModal, handleWeightSubmitted, isModalVisible, isSubmitting, openWeightModal } =
    useWeightCheckInHandler({
      checkIn,
      // One completion tells the parent twice, first that a check-in is complete and then that the
      // widget was used for it.
      onCheckInCompleted() {
        onCheckInCompleted();
        onWidgetCheckInEvent();
      },
    });
  // The cleanup reports the modal as closed when the row unmounts, so the parent is not left
  // counting an open one. It also runs before each repeat of the effect, so opening reports false
  // and then true. An onModalStateChange with a new identity on every render would repeat that
  // pair every time.
  useEffect(() => {
    onModalStateChange(scheduledCheckInId, isModalVisible);
    return () => onModalStateChange(scheduledCheckInId, false);
  }, [isModalVisible, onModalStateChange, scheduledCheckInId]);
  return (
    <>
      <CheckInListItem
        actionButton={
          <TideraButton
            buttonId="weight-status-inline"
            onPress={openWeightModal}
            size="tiny"
            title="Done"
            type="tinted"
          />
        }
        checkIn={checkIn}
        isCompleted={isComplete}
        isDimmed={isComplete || isUpcoming}
        onPress={openWeightModal}
      />
      <ProgramsWeightCheckInModal
        isSubmitting={isSubmitting}
        onDismiss={closeWeightModal}
        onWeightSubmitted={handleWeightSubmitted}
        visible={isModalVisible}
      />
    </>
  );
}
