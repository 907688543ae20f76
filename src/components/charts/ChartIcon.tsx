/*
 * Picks the glyph for an item on a chart by its type. Meals and exercises go to their own icon
 * components with `glyphName`, and the other types are looked up in two tables that differ in who
 * sets the colour.
 */
import { ExerciseIcon } from '@/components/log-icons/ExerciseIcon';
import { FoodIcon } from '@/components/log-icons/FoodIcon';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { useTheme } from '@/design-system/theme/useTheme';

import type { ChartIconType } from './chartIconType';

const DRAWN = {
  sleep_start: SvgIcon.SleepDark,
  sleep_end: SvgIcon.WakeDark,
  glucose_anomaly_ts: SvgIcon.AnomalyDark,
  day_review: SvgIcon.DayReview,
  note: SvgIcon.NoteDark,
};
/**
 * These get no `fill`, so the single background colour given to the glyphs in `DRAWN` is not
 * forced on them.
 */
const DRAWN_IN_OWN_COLORS = { insight: SvgIcon.Insight, lifestyle: SvgIcon.Lifestyle };

interface ChartIconProps {
  type: ChartIconType;
  size: number;
  /** The glyph of a meal or an exercise. */
  glyphName?: string | null;
}

/** The glyph within an item's disc. */
export function ChartIcon({ type, size, glyphName }: ChartIconProps) {
  const { colors } = useTheme();
  if (type === 'food') return <FoodIcon asSvg name={glyphName} size={size} />;
  if (type === 'exercise') return <ExerciseIcon asSvg name={glyphName} size={size} />;
  if (type === 'insight' || type === 'lifestyle') {
    const Icon = DRAWN_IN_OWN_COLORS[type];
    return <Icon height={size} width={size} />;
  }
  // The returns above narrow `type` to the keys of `DRAWN`. A new chart icon type needs an entry
  // there or a branch of its own.
  const Icon = DRAWN[type];
  return <Icon fill={colors.background.primary} height={size} width={size} />;
}
