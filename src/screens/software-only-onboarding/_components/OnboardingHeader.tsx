import type { ComponentProps } from 'react';

import { useOnboardMachineCan, useOnboardMachineGoBack } from '@/data/start-up/useOnboardingMachine';
import { CustomHeader } from '@/design-system/layout/CustomHeader';

interface OnboardingHeaderProps extends Omit<ComponentProps<typeof CustomHeader>, 'onGoBack'> {
  /** In place of one step back. */
  onBack?: () => void;
  hideBackButton?: boolean;
}

/** The header of a step. Its way back is there only when there is a step to go back to. */
export function OnboardingHeader({ hideBackButton = false, onBack, ...header }: OnboardingHeaderProps) {
  const goBack = useOnboardMachineGoBack();
  const canGoBack = useOnboardMachineCan('BACK');
  const back = onBack ?? (canGoBack ? goBack : undefined);
  return <CustomHeader {...header} onGoBack={hideBackButton ? undefined : back} />;
}
