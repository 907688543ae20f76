import { ActivityLevelOptions } from '@/components/programs/ActivityLevelOptions';
import { IntakeForm } from '@/components/programs/IntakeForm';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { useProgramFlow } from './_data/programFlowContext';
import { useProgramFlowRouter } from './_data/useProgramFlowRouter';

export function ActivityLevelScreen() {
  useNewScreenHeaderStyle('Activity Level');
  const { next } = useProgramFlowRouter();
  const { intakeData, updateIntakeData, saveIntakeData, isSaving } = useProgramFlow();
  const activityLevel = intakeData.activityLevel ?? 'sedentary';
  return (
    <IntakeForm
      buttonId="activityLevel.next"
      buttonTitle="Next"
      isLoading={isSaving}
      onSubmit={async () => {
        if (await saveIntakeData({ activityLevel })) next();
      }}
      question="What is your lifestyle like?">
      <ActivityLevelOptions
        onSelectLevel={(level) => updateIntakeData({ activityLevel: level })}
        selectedLevel={activityLevel}
      />
    </IntakeForm>
  );
}
