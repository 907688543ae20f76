import { useState } from 'react';

import { useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { OnboardingScreenType } from '@/data/gql/enums';
import { getHeightLabel, getHeightOptions, HEIGHT_DEFAULT } from '@/data/user/heights';
import { useGetUserHeight } from '@/data/user/useGetUserHeight';
import { useUpdateUserHeight } from '@/data/user/useUpdateUserHeight';
import { Picker } from '@/design-system/inputs/Picker';

import { WheelQuestion } from './_components/WheelQuestion';

const HEIGHTS = getHeightOptions();
const LABELS = [...HEIGHTS.keys()];

export function HeightV2() {
  const stored = useGetUserHeight();
  const updateHeight = useUpdateUserHeight();
  const [chosen, setChosen] = useState<string>();
  const { isSaving, submit } = useSubmitAnswer(OnboardingScreenType.Height, {
    what: 'height',
    logged: 'user height',
  });
  // A phone measures in parts of an inch, too.
  const storedLabel = stored ? getHeightLabel(Math.round(stored)) : HEIGHT_DEFAULT;
  const label = chosen ?? (HEIGHTS.has(storedLabel) ? storedLabel : HEIGHT_DEFAULT);
  return (
    <WheelQuestion
      canSkip
      disabled={isSaving}
      headerTitle="Height"
      onSubmit={() => {
        const inches = HEIGHTS.get(label);
        if (inches) submit(() => updateHeight(inches));
      }}
      question="What is your height?"
      type={OnboardingScreenType.Height}>
      <Picker
        accessibilityLabel="Height"
        allowFontScaling={false}
        items={LABELS}
        onValueChange={setChosen}
        selectedValue={label}
      />
    </WheelQuestion>
  );
}
