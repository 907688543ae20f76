/*
 * Translates an icon's colour name into a colour of the given theme. Several names share one
 * colour: secondary, secondaryIcon and secondaryNew all give text.secondary.
 */
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import type { Theme } from '@/design-system/theme/Theme';

const getColors = oncePerTheme(({ colors, dangerouslyUsePaletteColors }) => {
  const { background, text } = colors;
  // Only black and white are read from the palette, as its grays 900 and 50.
  const { gray } = dangerouslyUsePaletteColors;
  return {
    primary: text.primary,
    secondary: text.secondary,
    tertiary: text.tertiary,
    interactiveTint: text.interactive,
    accentTint: text.accent,
    primaryBackground: background.primary,
    positiveBackground: background.positive,
    canvas: background.secondary,
    secondaryCanvas: background.tertiary,
    negative: text.negative,
    darkCanvas: background.secondary,
    secondaryIcon: text.secondary,
    tertiaryIcon: text.tertiary,
    primaryNew: text.primary,
    secondaryNew: text.secondary,
    tertiaryNew: text.tertiary,
    black: gray[900],
    white: gray[50],
    green: text.interactive,
    navBarIcon: text.primary,
    stableScore: text.interactive,
  };
});

/**
 * Follows the table's keys, so a name removed there stops compiling wherever it is used.
 */
export type IconColor = keyof ReturnType<typeof getColors>;

/**
 * Takes the theme as an argument, so it can be called where hooks cannot.
 */
export const getIconColor = (theme: Theme, name: IconColor): string => getColors(theme)[name];
