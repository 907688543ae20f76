import { useState } from 'react';

import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useOnboardMachineNext } from '@/data/start-up/useOnboardingMachine';
import { useMostRecentWeightData } from '@/data/weight/useMostRecentWeightData';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { Title2 } from '@/design-system/typography/Title2';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';
import { saveAnswer } from './_utils/saveAnswer';

const SHOWN_WITHOUT_WEIGHT = 150;

export function SoftwareOnlyWeight() {
  const goOn = useOnboardMachineNext();
  const stored = useMostRecentWeightData()?.value;
  const { isPending, mutateAsync: updateWeight } = useUpdateUserCurrentWeight();
  const [chosen, setChosen] = useState<number>();
  const value = chosen ?? stored ?? SHOWN_WITHOUT_WEIGHT;

  const submit = async () => {
    await saveAnswer('current weight', () => updateWeight({ timestamp: Date.now(), value }));
    goOn();
  };
  return (
    <ScreenWrapper headerTitle="Weight">
      <StepScrollView onSubmit={isPending ? null : () => void submit()}>
        <Title2 accessibilityRole="header" style={{ textAlign: 'center' }}>
          {'How much do you\ncurrently weigh?'}
        </Title2>
        <PoundsPicker onWeightChange={setChosen} weight={value} />
      </StepScrollView>
    </ScreenWrapper>
  );
}
