import type { GLP1GuideHabit } from './glp1GuideHabits';

export type MealPeriod = 'breakfast' | 'lunch' | 'dinner' | 'snack';
export type DoseStatus = 'taken' | 'held' | 'not_started';

export interface FoodSuggestion {
  kind: 'food';
  mealPeriod: MealPeriod;
  isToday: boolean;
  /** What was eaten is not known yet, as for a meal in words. */
  macrosPending: boolean;
  loggedProteinGrams: number;
  loggedFiberGrams: number;
  /** What the log held before it was changed: the day's values contain it already. */
  previousProteinGrams: number;
  previousFiberGrams: number;
  habits: GLP1GuideHabit[];
}

export interface DoseSuggestion {
  kind: 'dose';
  status: DoseStatus;
  isToday: boolean;
  symptomLabels: string[];
  habits: GLP1GuideHabit[];
}

interface SymptomSuggestion {
  kind: 'symptom';
  labels: string[];
}

/** What the member has just logged, for a word of advice from the assistant. */
export type GLP1LogGuideSuggestion = FoodSuggestion | DoseSuggestion | SymptomSuggestion;
