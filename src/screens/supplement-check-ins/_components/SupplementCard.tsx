/*
 * Draws one supplement as a card to tick, with a link to its guide inside. The tick is held by the
 * parent: a press calls back, and the new state arrives as a prop that changes the accessory, the
 * icon colour and the checked state together.
 */
import { SupplementIcon } from '@/components/check-ins/checkInIcons';
import { OnboardingOptionCard } from '@/components/onboarding-tasks/OnboardingOptionCard';
import type { DefaultCheckInConfiguration } from '@/data/check-ins/CheckInConfigEntry';
import { TideraIcon } from '@/design-system/icons/TideraIcon';

import { LearnMoreButton } from './LearnMoreButton';

interface SupplementCardProps {
  /**
   * Its check-in id becomes part of the link's button id, which keeps the links of different cards
   * apart.
   */
  config: DefaultCheckInConfiguration;
  isSelected: boolean;
  onToggle: () => void;
}

/** A supplement that the member can plan to take. */
export const SupplementCard = ({ config: { checkIn }, isSelected, onToggle }: SupplementCardProps) => (
  <OnboardingOptionCard
    accessory={
      isSelected ? (
        <TideraIcon color="interactiveTint" name="check-circle" />
      ) : (
        <TideraIcon color="tertiary" name="radio-button-unchecked" />
      )
    }
    iconElement={<SupplementIcon color={isSelected ? 'interactiveTint' : 'secondary'} size={22} />}
    isChecked={isSelected}
    onPress={onToggle}
    title={checkIn.title}>
    <LearnMoreButton
      buttonId={`supplement.learnMore.${checkIn.id}`}
      event="Learn More Pressed"
      supplement={checkIn.subType}
    />
  </OnboardingOptionCard>
);
