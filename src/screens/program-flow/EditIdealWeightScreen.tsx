/*
 * Lets the member change the target weight kept in the demographics, and goes back only when the
 * new value has been saved.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { IntakeForm } from '@/components/programs/IntakeForm';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';

import { useProgramFlow } from './_data/programFlowContext';

export function EditIdealWeightScreen() {
  useNewScreenHeaderStyle('Edit Ideal Weight');
  const { goBack } = useNavigation();
  const { saveIntakeData, isSaving } = useProgramFlow();
  const demographics = useGetDemographicsQuery();
  const [chosen, setChosen] = useState<number>();
  // The pick comes first, then the stored goal, and null becomes undefined at the end. With 150
  // stored and 145 picked, 145 is shown and saved. While there is neither, the button is disabled,
  // so no empty goal is sent.
  const idealWeight = chosen ?? demographics.data?.goalValues?.targetWeight ?? undefined;
  return (
    <IntakeForm
      buttonId="editIdealWeight.save"
      disabled={!idealWeight}
      isLoading={isSaving}
      onSubmit={async () => {
        if (await saveIntakeData({ idealWeight })) goBack();
      }}
      question="What is your ideal weight?">
      <Loaded failure="Your ideal weight could not be loaded" of={demographics}>
        {() => <PoundsPicker onWeightChange={setChosen} weight={idealWeight} />}
      </Loaded>
    </IntakeForm>
  );
}
