import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';

/** The cards of a program: glass in the dark theme, lifted paper in the light one. */
export const createProgramCardStyles = stylesFromTheme((theme) => {
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  return {
    card: {
      borderRadius: theme.borderRadii.lg,
      // As high as what it holds.
      flexBasis: 'auto',
      flexGrow: 0,
      flexShrink: 0,
      ...lightCardSurface,
      ...lightCardShadow,
    },
  };
});
