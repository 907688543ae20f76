import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { IntakeForm } from '@/components/programs/IntakeForm';
import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useHealthStatsStatus } from '@/data/weight/useHealthStatsStatus';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';

import { useProgramFlow } from './_data/programFlowContext';

export function EditIdealWeightScreen() {
  useNewScreenHeaderStyle('Edit Ideal Weight');
  const { goBack } = useNavigation();
  const { saveIntakeData, isSaving } = useProgramFlow();
  const stored = useHealthStatsStatus().idealWeight;
  const [chosen, setChosen] = useState<number>();
  const idealWeight = chosen ?? stored;
  return (
    <IntakeForm
      buttonId="editIdealWeight.save"
      isLoading={isSaving}
      onSubmit={async () => {
        if (idealWeight && (await saveIntakeData({ idealWeight }))) goBack();
      }}
      question="What is your ideal weight?">
      <PoundsPicker onWeightChange={setChosen} weight={idealWeight} />
    </IntakeForm>
  );
}
