/*
 * A bordered row that works as a toggle and shows how many other challenges there are. It keeps no
 * state: the parent owns isExpanded and flips it in onPress.
 */
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface OtherChallengesHeaderProps {
  /**
   * JoinChallengeScreen draws the header only for a count above 0.
   */
  count: number;
  /**
   * Sets both the word at the right, 'Hide' or 'View', and the expanded state given to screen
   * readers.
   */
  isExpanded: boolean;
  onPress: () => void;
}

/** Opens and closes the challenges beside the member's own. */
export function OtherChallengesHeader({ count, isExpanded, onPress }: OtherChallengesHeaderProps) {
  const styles = createStyles(useTheme());
  return (
    <GlassBorder>
      <OpacityButton
        accessibilityState={{ expanded: isExpanded }}
        activeOpacity={0.7}
        buttonId="joinChallenge.others"
        onPress={onPress}
        style={styles.header}>
        <Headline style={styles.title}>{`Other Challenges (${count})`}</Headline>
        <Headline color="interactive">{isExpanded ? 'Hide' : 'View'}</Headline>
      </OpacityButton>
    </GlassBorder>
  );
}

/**
 * The title's flex pushes that word to the right edge, and minHeight lets the row grow with larger
 * text.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 52,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  title: { flex: 1 },
}));
