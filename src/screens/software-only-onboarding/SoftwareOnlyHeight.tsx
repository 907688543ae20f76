import { useState } from 'react';

import { useOnboardMachineNext } from '@/data/start-up/useOnboardingMachine';
import { getHeightLabel, getHeightOptions, HEIGHT_DEFAULT } from '@/data/user/heights';
import { useGetUserHeight } from '@/data/user/useGetUserHeight';
import { useUpdateUserHeight } from '@/data/user/useUpdateUserHeight';
import { Picker } from '@/design-system/inputs/Picker';
import { Title2 } from '@/design-system/typography/Title2';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';
import { saveAnswer } from './_utils/saveAnswer';

const HEIGHTS = getHeightOptions();
const LABELS = [...HEIGHTS.keys()];

export function SoftwareOnlyHeight() {
  const goOn = useOnboardMachineNext();
  const stored = useGetUserHeight();
  const updateHeight = useUpdateUserHeight();
  const [chosen, setChosen] = useState<string>();
  const [isSaving, setIsSaving] = useState(false);
  const storedLabel = stored === undefined ? HEIGHT_DEFAULT : getHeightLabel(Math.round(stored));
  const label = chosen ?? (HEIGHTS.has(storedLabel) ? storedLabel : HEIGHT_DEFAULT);

  const submit = async () => {
    setIsSaving(true);
    const inches = HEIGHTS.get(label);
    if (inches) await saveAnswer('user height', () => updateHeight(inches));
    setIsSaving(false);
    goOn();
  };
  return (
    <ScreenWrapper headerTitle="Height">
      <StepScrollView onSkip={goOn} onSubmit={isSaving ? null : () => void submit()}>
        <Title2 accessibilityRole="header" style={{ textAlign: 'center' }}>
          What is your height?
        </Title2>
        <Picker
          accessibilityLabel="Height"
          allowFontScaling={false}
          items={LABELS}
          onValueChange={setChosen}
          selectedValue={label}
        />
      </StepScrollView>
    </ScreenWrapper>
  );
}
