/*
 * Picks one of two fixed tables by the theme's `dark` flag, so calls in the same mode share one
 * object.
 */
import { HexOpacity } from './HexOpacity';
import { palette } from './palette';
import type { Theme } from './Theme';

const LIGHT = {
  menstrual: { accent: '#A9505E', surface: '#FBEAEC' },
  follicular: { accent: '#2D7388', surface: '#E8F4F7' },
  ovulation: { accent: '#0B7D69', surface: '#E7F6F1' },
  luteal: { accent: '#745182', surface: '#F2EAF5' },
};
/**
 * The opacity is appended as text, so the accent must be a hex colour without alpha of its own.
 */
const translucent = (accent: string) => ({ accent, surface: accent + HexOpacity.percent15 });
const DARK: typeof LIGHT = {
  menstrual: translucent(palette.red[100]),
  follicular: translucent(palette.blue[100]),
  ovulation: translucent(palette.green[100]),
  luteal: translucent(palette.purple[100]),
};

/** The colours of the phases of the menstrual cycle. */
export const getReproductivePhaseColors = ({ dark }: Theme) => (dark ? DARK : LIGHT);
