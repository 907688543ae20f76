import { type ReactNode, use } from 'react';
import { type StyleProp, type TextStyle, View } from 'react-native';

import { PressableCard, type PressableCardProps } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { LongPressContext } from '@/design-system/press/LongPressContext';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

interface GenericCardProps extends Omit<PressableCardProps, 'cardId' | 'children'> {
  pressableId: string;
  icon: ReactNode;
  primaryText: string;
  secondaryText?: string;
  /** Left out where it only repeats the primary text. */
  tertiaryText?: string;
  isWithinZoneCard?: boolean;
  rightChevronStyle?: StyleProp<TextStyle>;
}

const doNothing = () => {};

/** One line of a day: what it was, when, and a way in if there is one. */
export function GenericCard({
  pressableId,
  icon,
  primaryText,
  secondaryText,
  tertiaryText,
  isWithinZoneCard = false,
  rightChevronStyle,
  style,
  ...card
}: GenericCardProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A finger that rests on the card opens the menu around it. Without one it must not count as a press.
  const hasMenu = use(LongPressContext) !== undefined;
  const hasTertiaryText = tertiaryText && tertiaryText.toLowerCase() !== primaryText.toLowerCase();
  return (
    <PressableCard
      cardId={pressableId}
      glass={theme.dark}
      highlightBorderRadius={0}
      onLongPress={card.onPress && !hasMenu ? doNothing : undefined}
      style={[styles.card, isWithinZoneCard && styles.withinZoneCard, style]}
      {...card}>
      <View style={styles.row}>
        <View style={styles.icon}>{icon}</View>
        <View style={styles.texts}>
          <Headline numberOfLines={4}>{primaryText}</Headline>
          {Boolean(secondaryText) && (
            <Footnote color="tertiary" numberOfLines={2}>
              {secondaryText}
            </Footnote>
          )}
          {Boolean(hasTertiaryText) && (
            <Footnote color="secondary" style={styles.capitalized}>
              {tertiaryText}
            </Footnote>
          )}
        </View>
        {card.onPress && <ChevronIcon color="tertiary" style={rightChevronStyle} />}
      </View>
    </PressableCard>
  );
}

const createStyles = stylesFromTheme(({ dark, spacing }) => ({
  card: {
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
    // In the light theme the rows share one panel.
    ...(!dark && { backgroundColor: 'transparent', borderRadius: 0 }),
  },
  withinZoneCard: { marginHorizontal: spacing.s, paddingHorizontal: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: 60 },
  icon: { alignItems: 'center', minWidth: 32 },
  texts: { flex: 1, gap: spacing.xxs },
  capitalized: { textTransform: 'capitalize' },
}));
