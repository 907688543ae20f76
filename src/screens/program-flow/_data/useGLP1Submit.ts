/*
 * Turns the treatment answers into two writes: the check-in configuration of the program, then the
 * treatment profile. The caller is to ask getObstacle first, since save goes on without the
 * schedules when the medication check-in is not there. Programs of another type pass both without
 * effect.
 */
import {
  buildGLP1MedicationScheduleUpdates,
  buildGLP1ProgramCheckInConfiguration,
} from '@/data/check-ins/glp1MedicationSchedule';
import { useSetCheckInConfigurationMutation } from '@/data/check-ins/useSetCheckInConfigurationMutation';
import { shouldShowGLP1MedicationDetails } from '@/data/glp1/treatmentStates';
import { useSetGLP1ProgramProfileMutation } from '@/data/glp1/useGLP1ProgramProfile';
import { CheckInSubType } from '@/data/gql/enums';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useGetDefaultCheckInConfigurationPreview } from '@/data/programs/useGetDefaultCheckInConfigurationPreview';

import { useProgramFlow } from './programFlowContext';
import { useGLP1Answers } from './useGLP1Answers';

/** Stores the member's treatment and the times of her dose, once the GLP-1 program has been saved. */
export function useGLP1Submit() {
  const { run } = useProgramFlow();
  const { answers } = useGLP1Answers();
  const { configurations, isLoading } = useGetDefaultCheckInConfigurationPreview(run?.programType);
  const { mutateAsync: saveCheckIns } = useSetCheckInConfigurationMutation();
  const { mutateAsync: saveProfile } = useSetGLP1ProgramProfileMutation();
  const { treatmentState, medicationName, medicationStartDate, doseAmount } = answers;
  const takesMedication = shouldShowGLP1MedicationDetails(treatmentState);
  /** Whoever takes the medication begins with the check-ins of the program alone. */
  const replacesCheckIns = run?.programType === GLP1_PROGRAM_TYPE && takesMedication;
  // Found by subtype in the proposed check-ins; its id and schedules are the base on which the
  // dose times are built.
  const medication = configurations.find(({ checkIn }) => checkIn.subType === CheckInSubType.Glp1Medication);

  /** What keeps the program from starting, in words for the member. */
  function getObstacle(): string | undefined {
    // Members who take no medication have no schedule to set up, so nothing below can hold them
    // back.
    if (!replacesCheckIns) return undefined;
    if (!medicationName?.trim() || !medicationStartDate)
      return 'Add your medication and start date before starting the program.';
    // Asked before the check for the medication entry, as that entry is also absent while the
    // preview loads and would be reported as a failure.
    if (isLoading) return 'Still loading GLP-1 schedule. Please try again in a moment.';
    return medication ? undefined : 'Unable to load GLP-1 schedule. Please try again.';
  }
  async function save(): Promise<void> {
    if (run?.programType !== GLP1_PROGRAM_TYPE || !treatmentState) return;
    // The list is built from what the program proposes, so a check-in it doesn't propose is not
    // carried over. If water is proposed for 09:00 and the member has it at 18:00, her entry with
    // 18:00 is taken. The dose updates are then applied to the medication check-in.
    if (takesMedication && medication)
      await saveCheckIns((present) =>
        buildGLP1ProgramCheckInConfiguration({
          postProgramConfigurations: configurations.map(
            // One that the member has already keeps her times.
            (proposed) => present.find(({ checkIn }) => checkIn.id === proposed.checkIn.id) ?? proposed,
          ),
          glp1MedicationCheckInId: medication.checkIn.id,
          glp1MedicationScheduleUpdates: buildGLP1MedicationScheduleUpdates(answers, medication.schedules),
        }),
      );
    // Reached only when the check-ins are stored, so a failure there leaves the profile as it was.
    // A dose of ' 1 mg ' is sent as '1 mg', and a blank one as null. Without medication, the
    // details are cleared explicitly with null.
    await saveProfile({
      treatmentState,
      ...(takesMedication
        ? { medicationName, medicationStartDate, doseAmount: doseAmount?.trim() || null }
        : { medicationName: null, medicationStartDate: null, doseAmount: null, doseFrequency: null }),
    });
  }
  return { replacesCheckIns, getObstacle, save };
}
