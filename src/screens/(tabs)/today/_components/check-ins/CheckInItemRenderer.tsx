/*
 * Chooses the row for a check-in by its type and passes the props on. Energy is the exception: it
 * has no component of its own, so the plain list item is set up here to open the energy modal.
 */
import { memo } from 'react';

import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { CheckInType } from '@/data/gql/enums';

import type { CheckInItemProps } from './CheckInItemProps';
import { CheckInListItem } from './CheckInListItem';
import { GLP1DoseItem } from './GLP1DoseItem';
import { ToggleCheckInItem } from './ToggleCheckInItem';
import { WeightCheckInItem } from './WeightCheckInItem';

/** The row of a check-in, by its kind. */
export const CheckInItemRenderer = memo(function CheckInItemRenderer(props: CheckInItemProps) {
  const { checkIn, isSaving, isUpcoming, onOpenEnergyModal } = props;
  switch (checkIn.type) {
    case CheckInType.Energy: {
      // An answer still being saved already counts as done, so the row shows its tick without
      // waiting.
      const isCompleted = checkIn.isComplete || isSaving;
      return (
        <CheckInListItem
          checkIn={checkIn}
          isCompleted={isCompleted}
          isDimmed={isCompleted || isUpcoming}
          onPress={() => onOpenEnergyModal(checkIn)}
        />
      );
    }
    case CheckInType.Weight:
      return <WeightCheckInItem {...props} />;
    case CheckInType.Supplement:
    case CheckInType.Water:
      // Both types share their rows; the check for a GLP-1 medication comes first and takes those
      // out.
      return isGLP1Medication(checkIn) ? <GLP1DoseItem {...props} /> : <ToggleCheckInItem {...props} />;
    default:
      // A type without a case above has no row at all, so a new one must be added here.
      return null;
  }
});
