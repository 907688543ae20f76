/*
 * Renders a small "What is this?" button with an info icon that opens the given guide card when
 * pressed.
 */
import type { StaticGuideCard } from '@/content/staticGuideCards';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { useOpenGuideCard } from './useOpenGuideCard';

/** Stands beside a control that needs a word of explanation. */
export function GuideCardLink({ card }: { card: StaticGuideCard }) {
  const styles = createStyles(useTheme());
  const open = useOpenGuideCard();
  // The visible text is the same for each card, so the card's title goes into the accessibility
  // hint to tell them apart. A null title becomes undefined, which leaves the hint out.
  return (
    <OpacityButton
      accessibilityHint={card.content?.title ?? undefined}
      buttonId={`guideCard.${card.identifier}`}
      onPress={() => open(card)}
      style={styles.link}>
      <TideraIcon color="secondary" name="info" size={20} />
      <Callout color="secondary" maxFontSizeMultiplier={1.2}>
        What is this?
      </Callout>
    </OpacityButton>
  );
}

/**
 * The minimum height keeps the touch area tall although icon and text are small.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  link: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs, minHeight: 44 },
}));
