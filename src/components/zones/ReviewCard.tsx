import { Card } from '@/design-system/cards/Card';
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { PressableCard, type PressableCardProps } from '@/design-system/cards/PressableCard';
import { useTheme } from '@/design-system/theme/useTheme';

type ReviewCardProps = Pick<
  PressableCardProps,
  'accessibilityHint' | 'cardId' | 'children' | 'onPress' | 'style'
>;

/** A card of a reviewed meal: glass in the dark theme, a raised sheet in the light one. */
export function ReviewCard({ accessibilityHint, cardId, children, onPress, style }: ReviewCardProps) {
  const theme = useTheme();
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  const looks = {
    glass: theme.dark,
    glassBorder: theme.dark,
    style: [lightCardSurface, lightCardShadow, style],
  };
  // Not a control that is switched off: that would switch off the controls on it, too.
  if (!onPress) {
    return (
      <Card {...looks} testID={cardId}>
        {children}
      </Card>
    );
  }
  return (
    <PressableCard {...looks} accessibilityHint={accessibilityHint} cardId={cardId} onPress={onPress}>
      {children}
    </PressableCard>
  );
}
