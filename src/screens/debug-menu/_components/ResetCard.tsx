/*
 * Offers a way back from forced flags, as a card that resets them all when tapped. With no
 * overrides the expression is false, which React renders as nothing, so the card takes up no room.
 */
import { PressableCard } from '@/design-system/cards/PressableCard';
import { Callout } from '@/design-system/typography/Callout';
import { TideraText } from '@/design-system/typography/TideraText';

interface ResetCardProps {
  areOverridesEnabled: boolean;
  resetOverrides: () => void;
}

export const ResetCard = ({ areOverridesEnabled, resetOverrides }: ResetCardProps) =>
  areOverridesEnabled && (
    <PressableCard
      cardId="OverrideFeatureFlags.resetCard"
      defaultMargin
      defaultPadding
      onPress={resetOverrides}>
      <Callout>
        <TideraText color="negative">{'You currently have overridden flags.\n'}</TideraText>
        Tap here to reset feature flags to original values
      </Callout>
    </PressableCard>
  );
