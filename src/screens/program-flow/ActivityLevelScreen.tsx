/*
 * A step of the program flow that asks how active the member is, keeps the choice in the flow's
 * shared intake data and saves it before going on.
 */
import { ActivityLevelQuestion } from '@/components/programs/ActivityLevelQuestion';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { useProgramFlow } from './_data/programFlowContext';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

export function ActivityLevelScreen() {
  useNewScreenHeaderStyle('Activity Level');
  const { next } = useProgramFlowRouter();
  const { intakeData, updateIntakeData, saveIntakeData, isSaving } = useProgramFlow();
  // Shown as selected before anything is chosen, and also what Next saves in that case.
  const activityLevel = intakeData.activityLevel ?? 'sedentary';
  return (
    <ActivityLevelQuestion
      buttonId="activityLevel.next"
      buttonTitle="Next"
      isLoading={isSaving}
      onSubmit={async () => {
        // A save that does not succeed keeps the member on this step.
        if (await saveIntakeData({ activityLevel })) next();
      }}
      onSelectLevel={(level) => updateIntakeData({ activityLevel: level })}
      selectedLevel={activityLevel}
    />
  );
}
