/*
 * Shows the known medication names in a menu, with one more entry that leads to a text sheet for a
 * name of the member's own. Both ways end in onSelect: a known name goes there from the menu at
 * once, an own name when the sheet saves it. The caller controls the menu, while the sheet's
 * visibility is state in here, so this component has to stay mounted after the menu has closed.
 */
import { useState } from 'react';

import {
  GLP1_MEDICATION_OPTIONS,
  GLP1_MEDICATION_OTHER_OPTION,
  isKnownGLP1MedicationName,
} from '@/data/glp1/treatmentStates';
import { MenuModal } from '@/design-system/sheets/MenuModal';

import { GLP1MedicationNameSheet } from './GLP1MedicationNameSheet';

interface GLP1MedicationPickerProps {
  medicationName: string | null;
  isVisible: boolean;
  onClose: () => void;
  onSelect: (name: string) => void;
}

/** Asks for the medication: one of the known names, or the member's own. */
export function GLP1MedicationPicker({
  medicationName,
  isVisible,
  onClose,
  onSelect,
}: GLP1MedicationPickerProps) {
  // Separate from isVisible, because the menu is already closed when the name sheet shows.
  const [isNaming, setIsNaming] = useState(false);
  const option = (value: string, isChosen: boolean, choose: () => void) => ({
    value,
    icon: isChosen ? 'check' : undefined,
    // The menu is told to close before the choice runs, so the name sheet is not asked to open
    // while the menu is still meant to be visible.
    action() {
      onClose();
      choose();
    },
  });
  return (
    <>
      <MenuModal
        isVisible={isVisible}
        onClose={onClose}
        options={[
          ...GLP1_MEDICATION_OPTIONS.map((name) =>
            option(name, name === medicationName, () => onSelect(name)),
          ),
          option(
            GLP1_MEDICATION_OTHER_OPTION,
            !!medicationName && !isKnownGLP1MedicationName(medicationName),
            () => setIsNaming(true),
          ),
        ]}
      />
      <GLP1MedicationNameSheet
        isVisible={isNaming}
        medicationName={medicationName}
        onClose={() => setIsNaming(false)}
        onSave={onSelect}
      />
    </>
  );
}
