/** What the catalogue of all logs is asked for. */
export interface ActivityCatalogueSearchParams {
  /** Words of the logs' notes and titles. */
  keyword?: string;
  /** The kinds of log that a zone must hold. */
  focusOn: 'ALL' | 'FOOD' | 'EXERCISE' | 'FOOD+EXERCISE' | 'NOTE';
  sortOrder: 'TIME_DESC' | 'SCORE_DESC' | 'SCORE_ASC';
  /** From 0 to 10, as scores are shown. Both bounds belong to the range. */
  scoreGreaterThan: number;
  scoreLessThan: number;
  includeNullScores: boolean;
}

export const DEFAULT_SEARCH_PARAMS: ActivityCatalogueSearchParams = {
  focusOn: 'ALL',
  sortOrder: 'TIME_DESC',
  scoreGreaterThan: 0,
  scoreLessThan: 10,
  includeNullScores: true,
};

export const ACTIVITY_CATALOGUE_EXERCISE_SEARCH_PARAMS: ActivityCatalogueSearchParams = {
  ...DEFAULT_SEARCH_PARAMS,
  focusOn: 'EXERCISE',
};

export const ACTIVITY_CATALOGUE_MEAL_SCORE_SEARCH_PARAMS: ActivityCatalogueSearchParams = {
  ...DEFAULT_SEARCH_PARAMS,
  focusOn: 'FOOD',
  includeNullScores: false,
};
