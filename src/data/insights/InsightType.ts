/** What an insight is about, as the backend writes it. */
export const InsightType = {
  GlucoseResponse: 'GLUCOSE_RESPONSE',
  MealReview: 'MEAL_REVIEW',
  MealReviewInsight: 'MEAL_REVIEW_INSIGHT',
  Swap: 'SWAP',
  MinimallyProcessed: 'MINIMALLY_PROCESSED',
  NonPackaged: 'NON_PACKAGED',
  Processed: 'PROCESSED',
  DailyInsightGlucose: 'DAILY_INSIGHT_GLUCOSE',
  DailyInsightFood: 'DAILY_INSIGHT_FOOD',
  DailyInsightSleepAndExercise: 'DAILY_INSIGHT_SLEEP_AND_EXERCISE',
  DailyInsightHabitGoals: 'DAILY_INSIGHT_HABIT_GOALS',
  DailyInsightGeneral: 'DAILY_INSIGHT_GENERAL',
  DayReviewInsightsTeaser: 'DAY_REVIEW_INSIGHTS_TEASER',
  FoodEvaluation: 'FOOD_EVALUATION',
  FoodAttribute: 'FOOD_ATTRIBUTE',
} as const;
/**
 * The union of the values above, such as 'MEAL_REVIEW', not of the keys. It shares the object's
 * name, so one import serves as both value and type, and a value added above widens it without a
 * change here.
 */
export type InsightType = (typeof InsightType)[keyof typeof InsightType];
