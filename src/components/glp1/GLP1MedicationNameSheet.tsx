/*
 * Sets up the shared text sheet for entering a medication name, which it hands over before it
 * closes.
 */
import { getOwnGLP1MedicationName } from '@/data/glp1/treatmentStates';

import { TreatmentTextSheet } from './TreatmentTextSheet';

interface GLP1MedicationNameSheetProps {
  medicationName: string | null;
  isVisible: boolean;
  onClose: () => void;
  onSave: (name: string) => void;
}

/** Takes the name of a medication that is not among the known ones. */
export const GLP1MedicationNameSheet = ({
  medicationName,
  isVisible,
  onClose,
  onSave,
}: GLP1MedicationNameSheetProps) => (
  <TreatmentTextSheet
    autoCapitalize="words"
    buttonId="glp1Status.saveCustomMedicationName"
    inputId="glp1Status.customMedicationName"
    isVisible={isVisible}
    message="Enter the name of your GLP-1 medication."
    onClose={onClose}
    onSave={(name) => {
      // An empty text is not saved and does not close the sheet. The dose amount sheet differs:
      // there an emptied field is saved as null.
      if (!name) return;
      onSave(name);
      onClose();
    }}
    placeholder="Medication name"
    text={getOwnGLP1MedicationName(medicationName)}
    title="Medication"
  />
);
