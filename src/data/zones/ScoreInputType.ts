/** What a zone's score is worked out from. The values are also the titles that members read. */
export const ScoreInputType = {
  GLUCOSE_DELTA: 'Glucose Increase',
  GLUCOSE_AREA_UNDER_CURVE: 'Glucose Area Under Curve',
  GLUCOSE_SLOPE: 'Glucose Slope',
  MACROS_DETAILS: 'Macros Details',
  ATTRIBUTE_DETAILS: 'Attribute Details',
} as const;
export type ScoreInputType = (typeof ScoreInputType)[keyof typeof ScoreInputType];

/** What a score belongs to. */
export const ScoreType = { ZONE: 'Zone', MEAL: 'Meal' } as const;
export type ScoreType = (typeof ScoreType)[keyof typeof ScoreType];
