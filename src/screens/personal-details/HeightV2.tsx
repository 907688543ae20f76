/*
 * Asks for the height on a wheel and saves it in inches. useHeightPicker supplies both the value
 * and the element that changes it, so this screen keeps no state of its own.
 */
import { useSubmitAnswer } from '@/components/health-profile/HealthProfileFlow';
import { useHeightPicker } from '@/components/health-profile/useHeightPicker';
import { OnboardingScreenType } from '@/data/gql/enums';
import { useUpdateUserHeight } from '@/data/user/useUpdateUserHeight';

import { WheelQuestion } from './_components/WheelQuestion';

export function HeightV2() {
  const { inches, picker } = useHeightPicker();
  const updateHeight = useUpdateUserHeight();
  const { isSaving, submit } = useSubmitAnswer(OnboardingScreenType.Height, {
    what: 'height',
    logged: 'user height',
  });
  return (
    <WheelQuestion
      canSkip
      disabled={isSaving || !inches}
      headerTitle="Height"
      onSubmit={() => {
        // The button is disabled without a height as well; this check also narrows the type, so
        // that updateHeight gets a number.
        if (inches) submit(() => updateHeight(inches));
      }}
      question="What is your height?"
      type={OnboardingScreenType.Height}>
      {picker}
    </WheelQuestion>
  );
}
