/** What the catalogue of all logs is asked for. */
export interface ActivityCatalogueSearchParams {
  keyword?: string;
  focusOn?: 'FOOD' | 'EXERCISE';
  sortOrder: 'TIME_DESC';
  scoreGreaterThan: number;
  scoreLessThan: number;
  includeNullScores: boolean;
}

const DEFAULTS: ActivityCatalogueSearchParams = {
  sortOrder: 'TIME_DESC',
  scoreGreaterThan: 0,
  scoreLessThan: 10,
  includeNullScores: true,
};

export const ACTIVITY_CATALOGUE_EXERCISE_SEARCH_PARAMS: ActivityCatalogueSearchParams = {
  ...DEFAULTS,
  focusOn: 'EXERCISE',
};

export const ACTIVITY_CATALOGUE_MEAL_SCORE_SEARCH_PARAMS: ActivityCatalogueSearchParams = {
  ...DEFAULTS,
  focusOn: 'FOOD',
  includeNullScores: false,
};
