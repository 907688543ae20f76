/*
 * Defines the light theme, which is also the template for the type of every theme: `Theme` is
 * derived from this object. Sizes and corners are plain numbers, colours are strings, and
 * translucent colours are made by joining a `HexOpacity` suffix to a hex colour. The dark theme
 * spreads this record, so a change here can reach it too.
 */
import { HexOpacity } from './HexOpacity';
import { palette } from './palette';
import { scoreColors } from './scoreColors';

/** A light and a strong tone. */
type Tones = readonly [light: string, strong: string];

/**
 * Fixes the order and the count: a plain `[a, b]` would be inferred as an array of any length, and
 * the type derived from this theme would accept one tone or three. The strong tone comes second,
 * as in `tones('#D8C7F4', '#6E49C7')`.
 */
const tones = (light: string, strong: string): Tones => [light, strong];

/**
 * Not declared `as const`, so colours have the type `string` and the dark theme may put others in
 * their place. A new key inside a group such as `background` must be added to `ThemeDark` before
 * it compiles; one directly under `colors` is inherited there without a word. `scoreColors` is
 * spread first, so a key of the same name written below it wins. A suffix fits only a six-digit
 * hex base, not `transparent` or an `rgba()` string like `ringBackground`.
 */
export const ThemeLight = {
  dark: false as boolean,
  spacing: { xxs: 2, xs: 4, s: 8, sm: 12, m: 16, ml: 20, l: 24, xl: 32, xxl: 40, xxxl: 48 },
  borderRadii: { s: 4, md: 8, mdxl: 12, lg: 16, lgxl: 20, xl: 24 },
  colors: {
    ...scoreColors,
    white: '#FFFFFF',
    black: '#000000',
    primary: '#064C40',
    transparent: 'transparent',
    background: {
      primary: '#F8F6F2',
      secondary: '#FFFDF9',
      tertiary: '#EEE8E1',
      quaternary: '#D9D0C8',
      positive: '#EAF8F4',
      warning: '#FFF1C9',
      negative: '#FFE9E5',
      accent: '#E7F4FB',
      glass: '#FFFDF9' + HexOpacity.percent87,
      glassInverse: '#1B1F1D' + HexOpacity.percent5,
    },
    card: '#FFFDF9',
    text: {
      primary: '#1B1F1D',
      secondary: '#4D5753',
      tertiary: '#5F6B66',
      interactive: '#0B7465',
      negative: '#B54438',
      warning: '#7A5C05',
      accent: '#236B84',
    },
    buttons: {
      filled: { background: '#064C40', text: '#FFFDF9' },
      tinted: { background: '#DDEFEA', text: '#064C40' },
    },
    border: '#D9D0C8',
    divider: '#312820' + HexOpacity.percent8,
    selectedBorder: '#78B9C4',
    glassBorder: {
      highlight: '#FFFDF9' + HexOpacity.percent90,
      edge: '#312820' + HexOpacity.percent8,
    },
    glassDivider: '#312820' + HexOpacity.percent8,
    pressHighlight: '#0B7465' + HexOpacity.percent7,
    overlay: '#1B1F1D' + HexOpacity.percent10,
    overlayInverse: '#FFFDF9' + HexOpacity.percent85,
    medalBackground: palette.yellow[900],
    ringBackground: 'rgba(27, 31, 29, 0.12)',
    /** One pair for each habit metric; any other takes `default`. A ring draws its progress in the strong tone. */
    ringColors: {
      sleep_duration: tones('#D8C7F4', '#6E49C7'),
      exercise_duration: tones('#BFE3FA', '#1378BF'),
      step_count: tones('#F6BFD7', '#C72869'),
      total_protein: tones('#F3CDBB', '#B65D39'),
      total_fiber: tones('#BCEBD4', '#007F5D'),
      spike_free_days: tones('#C7D6FB', '#315FD0'),
      total_saturated_fat: tones('#B84B67', '#8B344E'),
      net_carbs: tones('#BF7A10', '#8A5D12'),
      strenuous_workouts: tones('#DEC7F0', '#7B3FB2'),
      water_intake: tones('#B9EEF2', '#008FA3'),
      mindful_minutes: tones('#F6C0D4', '#C43E78'),
      energy_balance: tones('#F2C1B7', '#B84E42'),
      total_calories: tones('#C9684E', '#944A3B'),
      default: tones('#D6DDD8', '#5E6D65'),
    },
    macros: {
      calories: '#B95F42',
      protein: '#247F9B',
      fat: '#B84664',
      carbs: '#A56D10',
      fiber: '#1F8D78',
      sugar: '#76566A',
      saturatedFat: '#A9465C',
    },
  },
  dangerouslyUsePaletteColors: palette,
  textVariants: {
    default: { fontSize: 16, lineHeight: 24, color: '#1B1F1D' },
    h1: { fontSize: 20, lineHeight: 24, color: '#1B1F1D' },
    h2: { fontSize: 24, lineHeight: 24, color: '#1B1F1D' },
  },
  fonts: {},
};
