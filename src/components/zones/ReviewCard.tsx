import { PressableCard, type PressableCardProps } from '@/design-system/cards/PressableCard';
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { useTheme } from '@/design-system/theme/useTheme';

/** A card of a reviewed meal: glass in the dark theme, a raised sheet in the light one. */
export function ReviewCard({ style, ...props }: Omit<PressableCardProps, 'glass' | 'glassBorder'>) {
  const theme = useTheme();
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  return (
    <PressableCard
      {...props}
      glass={theme.dark}
      glassBorder={theme.dark}
      style={[lightCardSurface, lightCardShadow, style]}
    />
  );
}
