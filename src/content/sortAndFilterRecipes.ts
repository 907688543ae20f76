import type { Recipe } from '@/data/library/records/Recipe';

import { recipes } from './recipes';

/** The recipes that are out by now, the newest first. */
export function sortAndFilterRecipes(): Recipe[] {
  const timeOf = ({ published_at }: Recipe) => Date.parse(published_at);
  return Object.values(recipes)
    .filter((recipe) => timeOf(recipe) <= Date.now())
    .toSorted((one, other) => timeOf(other) - timeOf(one));
}
