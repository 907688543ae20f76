import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ActivityLevelOptions } from '@/components/programs/ActivityLevelOptions';
import { IntakeForm } from '@/components/programs/IntakeForm';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { useProgramFlow } from './_data/programFlowContext';

export function EditActivityLevelScreen() {
  useNewScreenHeaderStyle('Edit Activity Level');
  const { goBack } = useNavigation();
  const { saveIntakeData, isSaving } = useProgramFlow();
  const stored = useHealthStatsStatus().activityLevel;
  const [chosen, setChosen] = useState<string>();
  const activityLevel = chosen ?? stored;
  return (
    <IntakeForm
      buttonId="editActivityLevel.save"
      disabled={!activityLevel}
      isLoading={isSaving}
      onSubmit={async () => {
        if (activityLevel && (await saveIntakeData({ activityLevel }))) goBack();
      }}
      question="What is your lifestyle like?">
      <ActivityLevelOptions onSelectLevel={setChosen} selectedLevel={activityLevel} />
    </IntakeForm>
  );
}
