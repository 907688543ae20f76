import { TreatmentTextSheet } from './TreatmentTextSheet';

interface GLP1DoseAmountSheetProps {
  isVisible: boolean;
  doseAmount?: string | null;
  onClose: () => void;
  /** Gets null when the member has emptied the field. */
  onSave: (doseAmount: string | null) => void;
}

/** Takes the amount of the member's dose, in her own words. */
export const GLP1DoseAmountSheet = ({ isVisible, doseAmount, onClose, onSave }: GLP1DoseAmountSheetProps) => (
  <TreatmentTextSheet
    autoCapitalize="none"
    buttonId="glp1Status.saveDoseAmount"
    inputId="glp1Status.doseAmount"
    isVisible={isVisible}
    message="Track your current GLP-1 dose amount."
    onClose={onClose}
    onSave={(text) => {
      onSave(text || null);
      onClose();
    }}
    placeholder="2.5 mg"
    text={doseAmount ?? ''}
    title="Dose"
  />
);
