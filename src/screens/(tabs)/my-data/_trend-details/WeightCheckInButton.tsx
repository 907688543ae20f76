import { useState } from 'react';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';

import { TrendsWeightCheckInModal } from './TrendsWeightCheckInModal';

/** Opens the weigh-in from the header of the weight's trend. */
export function WeightCheckInButton() {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <OpacityButton
        accessibilityLabel="Add a weight"
        buttonId="trendDetails.showWeightCheckInButton"
        onPress={() => setIsOpen(true)}>
        <TideraCommunityIcon color="interactiveTint" name="plus-circle" />
      </OpacityButton>
      <TrendsWeightCheckInModal onDismiss={close} onWeightSubmitted={close} visible={isOpen} />
    </>
  );
}
