import type { MealScoreConfig } from '@/data/assistant/mealScores';

import { FoldedMeals } from './FoldedMeals';
import { MealScoreCard } from './MealScoreCard';

export interface MealScoresProps {
  meals: MealScoreConfig[];
  /** Called once a meal has opened. */
  onClose?: () => void;
}

/** The meals that a reply speaks of, a card each. */
export const MealScoreList = ({ meals, onClose }: MealScoresProps) =>
  meals.length > 0 && (
    <FoldedMeals
      meals={meals}
      renderMeal={(meal) => <MealScoreCard mealScoreConfig={meal} onClose={onClose} />}
      shownAtFirst={2}
    />
  );
