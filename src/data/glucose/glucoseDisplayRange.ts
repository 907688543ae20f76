/** The levels, in mg/dL, between which a chart draws and writes glucose. */
export interface GlucoseDisplayRange {
  min: number;
  max: number;
}

export const MIN_MAX_GLUCOSE_DISPLAY_RANGE: GlucoseDisplayRange = { min: 70, max: 250 };
export const LOWERED_GLUCOSE_DISPLAY_RANGE: GlucoseDisplayRange = {
  ...MIN_MAX_GLUCOSE_DISPLAY_RANGE,
  min: 55,
};

/** The bounds of a chart that has none. */
export const MIN_GLUCOSE_LINE = -Infinity;
export const MAX_GLUCOSE_LINE = Infinity;
