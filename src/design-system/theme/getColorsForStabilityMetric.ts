import { HexOpacity } from './HexOpacity';
import type { Theme } from './Theme';

const LOWEST_LIMIT = 64;
const STEP = 4;
const BANDS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10] as const;

interface StabilityMetric {
  /** Up to 100; null for a day without a score. */
  value: number | null;
  /** How strongly the ground takes the score's colour. */
  opacity?: string;
  theme: Theme;
}

/** A score in ten colours, from rose below 64 to teal from 96 on. */
export function getColorsForStabilityMetric({
  value,
  opacity = HexOpacity.percent5,
  theme: { colors, dark },
}: StabilityMetric): { color: string; backgroundColor: string } {
  const neutral = { color: colors.text.tertiary, backgroundColor: colors.background.secondary };
  if (value === null) {
    return dark ? { ...neutral, backgroundColor: colors.white + HexOpacity.percent10 } : neutral;
  }
  const band = BANDS[Math.min(9, Math.max(0, Math.floor((value - LOWEST_LIMIT) / STEP) + 1))];
  if (!band || value > 100) return neutral;
  const fill = colors[`scoreFill${band}`];
  return { color: dark ? fill : colors[`scoreText${band}`], backgroundColor: fill + opacity };
}
