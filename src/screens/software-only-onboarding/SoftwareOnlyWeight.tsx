/*
 * Asks for the present weight, with the picker starting at the latest known one. Submitting is
 * held back until that weight has loaded and while a save is running. If loading fails, submitting
 * stays off and skipping, otherwise not offered, becomes the way on.
 */
import { useState } from 'react';

import { PoundsPicker } from '@/components/weight/PoundsPicker';
import { useOnboardMachineNext } from '@/data/start-up/useOnboardingMachine';
import { useLatestWeight } from '@/data/weight/useLatestWeight';
import { useUpdateUserCurrentWeight } from '@/data/weight/useUpdateUserCurrentWeight';
import { EMPTY_WEIGHT_LBS } from '@/data/weight/weightConstants';
import { Loaded } from '@/design-system/layout/Loaded';
import { Title2 } from '@/design-system/typography/Title2';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';
import { useSaveAnswer } from './_data/useSaveAnswer';

export function SoftwareOnlyWeight() {
  const goOn = useOnboardMachineNext();
  const latest = useLatestWeight({ isForEntry: true });
  const { isPending, mutateAsync: updateWeight } = useUpdateUserCurrentWeight();
  const saveAnswer = useSaveAnswer();
  // Undefined until the picker is moved, so a weight that loads later can still set the starting
  // value.
  const [chosen, setChosen] = useState<number>();
  // The member's own choice comes first, then the latest weight, then the placeholder. With 150
  // loaded and 148 picked it is 148.
  const value = chosen ?? latest.data?.value ?? EMPTY_WEIGHT_LBS;

  // The time is read on the press, so an unchanged weight is stored too, as a new entry of that
  // moment.
  const submit = () => saveAnswer('current weight', () => updateWeight({ timestamp: Date.now(), value }));
  return (
    <ScreenWrapper headerTitle="Weight">
      <StepScrollView
        // A weight that cannot be had holds nobody up.
        onSkip={latest.isLoadingError ? goOn : undefined}
        onSubmit={isPending || latest.isPending || latest.isLoadingError ? null : () => void submit()}>
        <Title2 accessibilityRole="header" style={{ textAlign: 'center' }}>
          {'How much do you\ncurrently weigh?'}
        </Title2>
        <Loaded failure="Your weight could not be loaded" of={latest}>
          {() => <PoundsPicker onWeightChange={setChosen} weight={value} />}
        </Loaded>
      </StepScrollView>
    </ScreenWrapper>
  );
}
