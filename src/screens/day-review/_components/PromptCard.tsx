/*
 * Draws a card with an icon, two lines of text and a button, where the card and the button share
 * one `onPress`, so it does not matter which of them is touched.
 */
import { View, type ViewStyle } from 'react-native';

import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title3 } from '@/design-system/typography/Title3';

import { CallToAction } from './CallToAction';

interface PromptCardProps {
  icon: TideraIconProps['name'];
  eyebrow: string;
  title: string;
  buttonId: string;
  label: string;
  onPress: () => void;
  cardId?: string;
  /**
   * Also decides the margins. With a height the card is at least that tall and has no side
   * margins, as its surroundings place it; without one, or with 0, it stands alone and brings its
   * own.
   */
  height?: ViewStyle['height'];
}

/** Asks the member to do something about her day. A touch anywhere on it does so. */
export function PromptCard({
  icon,
  eyebrow,
  title,
  buttonId,
  label,
  onPress,
  cardId,
  height,
}: PromptCardProps) {
  const styles = createStyles(useTheme());
  return (
    <RaisedCard
      cardId={cardId}
      holdsControls
      onPress={onPress}
      style={[styles.card, { minHeight: height }, !height && styles.alone]}>
      <TideraIcon color="tertiary" name={icon} size={32} />
      <View style={styles.texts}>
        <Footnote color="tertiary" maxFontSizeMultiplier={1.1}>
          {eyebrow}
        </Footnote>
        <Title3 maxFontSizeMultiplier={1.1}>{title}</Title3>
      </View>
      <CallToAction buttonId={buttonId} label={label} onPress={onPress} />
    </RaisedCard>
  );
}

/**
 * The texts grow into the spare height and sit at its bottom, so in a tall card they stay close to
 * the button.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: {
    alignItems: 'flex-start',
    borderRadius: borderRadii.lg,
    gap: spacing.m,
    padding: spacing.m,
  },
  alone: { marginHorizontal: spacing.m },
  texts: { flexGrow: 1, gap: spacing.xs, justifyContent: 'flex-end' },
}));
