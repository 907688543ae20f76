/*
 * Gives the pressable card the rounded corners and the light theme's surface and shadow that cards
 * of this screen share. Other props pass through unchanged.
 */
import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { PressableCard, type PressableCardProps } from '@/design-system/cards/PressableCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Glass in the dark theme; solid with a soft shadow in the light one. */
export function MyDataCard({ containerStyle, style, ...card }: PressableCardProps) {
  const theme = useTheme();
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  const styles = createStyles(theme);
  // Later styles win, so the caller's come last. The radius is set on container and card alike, to
  // keep the shadow's corners in line with the surface.
  return (
    <PressableCard
      {...card}
      containerStyle={[styles.container, lightCardShadow, containerStyle]}
      style={[styles.card, lightCardSurface, style]}
    />
  );
}

const createStyles = stylesFromTheme(({ borderRadii }) => ({
  container: { borderRadius: borderRadii.xl },
  card: { borderRadius: borderRadii.xl },
}));
