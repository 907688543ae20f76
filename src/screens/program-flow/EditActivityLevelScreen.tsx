/*
 * Lets the member change the activity level from outside the question sequence, marking the stored
 * level until another is picked and going back only once the save has succeeded.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ActivityLevelQuestion } from '@/components/programs/ActivityLevelQuestion';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { useProgramFlow } from './_data/programFlowContext';

export function EditActivityLevelScreen() {
  useNewScreenHeaderStyle('Edit Activity Level');
  const { goBack } = useNavigation();
  const { saveIntakeData, isSaving } = useProgramFlow();
  const stored = useHealthStatsStatus().activityLevel;
  const [chosen, setChosen] = useState<string>();
  // A pick made here outranks the stored level, so stored data that arrives later can't replace
  // it.
  const activityLevel = chosen ?? stored;
  return (
    <ActivityLevelQuestion
      buttonId="editActivityLevel.save"
      isLoading={isSaving}
      onSubmit={async () => {
        if (await saveIntakeData({ activityLevel })) goBack();
      }}
      onSelectLevel={setChosen}
      selectedLevel={activityLevel}
    />
  );
}
