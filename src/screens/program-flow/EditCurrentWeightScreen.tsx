/*
 * Lets the member correct the current weight and closes only after a successful save.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { CurrentWeightContent } from './_components/CurrentWeightContent';
import { useProgramFlow } from './_data/programFlowContext';

export function EditCurrentWeightScreen() {
  useNewScreenHeaderStyle('Edit Current Weight');
  const { goBack } = useNavigation();
  const { saveIntakeData, isSaving } = useProgramFlow();
  // Stays undefined until the weight is changed here; the value to save comes from
  // CurrentWeightContent through onSubmit, not from this state.
  const [chosen, setChosen] = useState<number>();
  return (
    <CurrentWeightContent
      buttonId="editCurrentWeight.save"
      chosen={chosen}
      isLoading={isSaving}
      onSubmit={async (currentWeight) => {
        if (await saveIntakeData({ currentWeight })) goBack();
      }}
      onWeightChange={setChosen}
    />
  );
}
