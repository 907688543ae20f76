import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { CurrentWeightContent } from './_components/CurrentWeightContent';
import { useProgramFlow } from './_data/programFlowContext';

export function EditCurrentWeightScreen() {
  useNewScreenHeaderStyle('Edit Current Weight');
  const { goBack } = useNavigation();
  const { saveIntakeData, isSaving } = useProgramFlow();
  const latest = useMostRecentWeightData();
  const [chosen, setChosen] = useState<number>();
  const currentWeight = chosen ?? latest?.value;
  return (
    <CurrentWeightContent
      buttonId="editCurrentWeight.save"
      currentWeight={currentWeight}
      isLoading={isSaving}
      onSubmit={async () => {
        if (currentWeight && (await saveIntakeData({ currentWeight }))) goBack();
      }}
      onWeightChange={setChosen}
    />
  );
}
