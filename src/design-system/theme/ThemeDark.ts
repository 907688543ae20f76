/*
 * Builds the dark theme by spreading the light one and replacing what differs. Spacing, corners,
 * fonts and any colour not named here therefore come from `ThemeLight`. The `Theme` type holds
 * both to the same shape, so components can read either without asking which one it is.
 */
import { HexOpacity } from './HexOpacity';
import { palette } from './palette';
import type { Theme } from './Theme';
import { ThemeLight } from './ThemeLight';

const { blue, darkBlue, grapefruit, gray, green, orange, purple, red, yellow } = palette;

/**
 * Stands apart from the record because `overlay` below is built from `text.primary`, and an object
 * literal cannot read its own fields.
 */
const text = {
  primary: gray[50],
  secondary: gray[100],
  tertiary: gray[200],
  interactive: green[100],
  negative: orange[100],
  warning: yellow[100],
  accent: blue[100],
};

/**
 * The spreads are shallow. `background`, `text`, `buttons`, `ringColors` and `macros` replace the
 * light groups whole, so each must list every key, and the compiler reports a missing one. A key
 * directly under `colors` is different: left out, as `medalBackground` is, it silently keeps its
 * light value. `textVariants` spreads each variant, so only the colour changes and sizes stay
 * equal in both themes. A `HexOpacity` suffix is joined to the colour as text, so its base must be
 * a six-digit hex colour.
 */
export const ThemeDark: Theme = {
  ...ThemeLight,
  dark: true,
  colors: {
    ...ThemeLight.colors,
    primary: green[800],
    background: {
      primary: gray[800],
      secondary: gray[700],
      tertiary: gray[600],
      quaternary: gray[500],
      positive: green[900],
      warning: yellow[800],
      negative: orange[600],
      accent: blue[850],
      glass: gray[0] + HexOpacity.percent5,
      glassInverse: gray[900] + HexOpacity.percent8,
    },
    card: gray[800],
    text,
    buttons: {
      filled: { background: green[600], text: gray[50] },
      tinted: { background: green[800] + HexOpacity.percent50, text: green[50] },
    },
    border: gray[500],
    divider: gray[0] + HexOpacity.percent8,
    selectedBorder: blue[100],
    glassBorder: { highlight: gray[0] + HexOpacity.percent12, edge: gray[0] + HexOpacity.percent8 },
    glassDivider: gray[0] + HexOpacity.percent12,
    pressHighlight: gray[0] + HexOpacity.percent5,
    overlay: text.primary + HexOpacity.percent10,
    overlayInverse: gray[900] + HexOpacity.percent15,
    ringBackground: 'rgba(255, 255, 255, 0.1)',
    ringColors: {
      sleep_duration: [purple[25], purple[50]],
      exercise_duration: [blue[75], blue[100]],
      step_count: [red[75], red[100]],
      total_protein: [orange[300], orange[600]],
      total_fiber: [green[75], green[100]],
      spike_free_days: [darkBlue[400], darkBlue[600]],
      total_saturated_fat: [red[100], red[300]],
      net_carbs: [yellow[200], yellow[300]],
      strenuous_workouts: [purple[25], purple[50]],
      water_intake: [blue[100], blue[300]],
      mindful_minutes: [orange[100], orange[100]],
      energy_balance: [grapefruit[100], grapefruit[100]],
      total_calories: [grapefruit[100], grapefruit[100]],
      default: [gray[400], gray[200]],
    },
    macros: {
      calories: gray[100],
      protein: blue[100],
      fat: red[100],
      carbs: yellow[100],
      fiber: green[100],
      sugar: purple[50],
      saturatedFat: red[100],
    },
  },
  textVariants: {
    default: { ...ThemeLight.textVariants.default, color: gray[100] },
    h1: { ...ThemeLight.textVariants.h1, color: gray[100] },
    h2: { ...ThemeLight.textVariants.h2, color: gray[100] },
  },
};
