/*
 * Asks for the member's height and stores it in inches. The picker's hook supplies both the
 * control and its value; submitting passes the update to useSaveAnswer's function, and skipping
 * moves on without storing.
 */
import { useState } from 'react';

import { useHeightPicker } from '@/components/health-profile/useHeightPicker';
import { useOnboardMachineNext } from '@/data/start-up/useOnboardingMachine';
import { useUpdateUserHeight } from '@/data/user/useUpdateUserHeight';
import { Title2 } from '@/design-system/typography/Title2';

import { ScreenWrapper } from './_components/ScreenWrapper';
import { StepScrollView } from './_components/StepScrollView';
import { useSaveAnswer } from './_data/useSaveAnswer';

export function SoftwareOnlyHeight() {
  const goOn = useOnboardMachineNext();
  const { inches, picker } = useHeightPicker();
  const updateHeight = useUpdateUserHeight();
  const saveAnswer = useSaveAnswer();
  const [isSaving, setIsSaving] = useState(false);

  const submit = async () => {
    // Takes the submit handler away while the answer is being stored, so a second press can't
    // store it twice.
    setIsSaving(true);
    // Without a height there is no submit handler either; the check also narrows the type for the
    // update.
    if (inches) await saveAnswer('user height', () => updateHeight(inches));
    setIsSaving(false);
  };
  return (
    <ScreenWrapper headerTitle="Height">
      <StepScrollView onSkip={goOn} onSubmit={isSaving || !inches ? null : () => void submit()}>
        <Title2 accessibilityRole="header" style={{ textAlign: 'center' }}>
          What is your height?
        </Title2>
        {picker}
      </StepScrollView>
    </ScreenWrapper>
  );
}
