/*
 * Pairs a plus button with the weight sheet and holds the open state that both share. Saving and
 * dismissing end in the same close, while a failed save calls neither callback, so the sheet stays
 * open for another try.
 */
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { useOpening } from '@/lib/hooks/useOpening';

import { TrendsWeightCheckInModal } from './TrendsWeightCheckInModal';

/** Opens the weigh-in from the header of the weight's trend. */
export function WeightCheckInButton() {
  const { isOpen, open, close } = useOpening();
  return (
    <>
      <OpacityButton
        accessibilityLabel="Add a weight"
        buttonId="trendDetails.showWeightCheckInButton"
        onPress={() => open()}>
        <TideraCommunityIcon color="interactiveTint" name="plus-circle" />
      </OpacityButton>
      <TrendsWeightCheckInModal onDismiss={close} onWeightSubmitted={close} visible={isOpen} />
    </>
  );
}
