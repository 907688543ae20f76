/*
 * Offers the treatment states in a menu, ticks the one in the profile and reports the choice to
 * the caller. It keeps no state, so the tick moves when the caller passes a changed profile.
 */
import type { GLP1ProgramProfile } from '@/data/glp1/GLP1ProgramProfile';
import {
  GLP1_TREATMENT_STATE_CHOICES,
  GLP1_TREATMENT_STATE_LABELS,
  type GLP1TreatmentState,
} from '@/data/glp1/treatmentStates';
import { MenuModal } from '@/design-system/sheets/MenuModal';

interface GLP1TreatmentStatePickerProps {
  /**
   * Without a profile the menu gets no options, so no state can be chosen before the current one
   * is known.
   */
  profile?: Pick<GLP1ProgramProfile, 'treatmentState'>;
  isVisible: boolean;
  onClose: () => void;
  onSelectTreatmentState: (state: GLP1TreatmentState) => void;
}

/** Asks where the member is in her treatment. */
export const GLP1TreatmentStatePicker = ({
  profile,
  isVisible,
  onClose,
  onSelectTreatmentState,
}: GLP1TreatmentStatePickerProps) => (
  <MenuModal
    isVisible={isVisible}
    onClose={onClose}
    options={(profile ? GLP1_TREATMENT_STATE_CHOICES : []).map((state) => ({
      value: state,
      title: GLP1_TREATMENT_STATE_LABELS[state],
      icon: state === profile?.treatmentState ? 'check' : undefined,
      action() {
        onSelectTreatmentState(state);
        onClose();
      },
    }))}
  />
);
