/*
 * Resolves a category to its bundled items, with the category's type choosing the source. Posts
 * are looked up by title, recipes come from one sorted list, and everything else is looked up by
 * path in a table of collections. Recipes and stories are tagged with a `__type` on the way out. A
 * title or path that is not found gives an empty list, not an error.
 */
import type { LibraryCategory } from '@/components/library/LibraryCategory';
import { howToImproveYourGlucose } from '@/content/howToImproveYourGlucose';
import { howToUseTheTideraApp } from '@/content/howToUseTheTideraApp';
import { metabolicHealthAndGlucoseBasics } from '@/content/metabolicHealthAndGlucoseBasics';
import { categories } from '@/content/posts';
import { sensor101 } from '@/content/sensor101';
import { sortAndFilterRecipes } from '@/content/sortAndFilterRecipes';
import { varnekAging } from '@/content/varnekAging';
import { varnekExerciseLifestyle } from '@/content/varnekExerciseLifestyle';
import { varnekGlucose } from '@/content/varnekGlucose';
import { varnekInflammation } from '@/content/varnekInflammation';
import { varnekInsulin } from '@/content/varnekInsulin';
import { varnekMacronutrientsNutrition } from '@/content/varnekMacronutrientsNutrition';
import { varnekMetabolicHealth } from '@/content/varnekMetabolicHealth';
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import type { ContentCollectionIndex } from '@/data/library/records/StoryblokStory';

/**
 * Keys must match a category's `path` exactly; a new collection of stories yields nothing until it
 * is entered here.
 */
const STORIES: Readonly<{ [path: string]: ContentCollectionIndex<LearnArticle> }> = {
  'content/how-to-improve-your-glucose': howToImproveYourGlucose,
  'content/how-to-use-the-tidera-app': howToUseTheTideraApp,
  'content/sensor-101': sensor101,
  'content/metabolic-health-and-glucose-basics': metabolicHealthAndGlucoseBasics,
  'content/varnek-metabolic-health': varnekMetabolicHealth,
  'content/varnek-glucose': varnekGlucose,
  'content/varnek-insulin': varnekInsulin,
  'content/varnek-inflammation': varnekInflammation,
  'content/varnek-aging': varnekAging,
  'content/varnek-exercise-lifestyle': varnekExerciseLifestyle,
  'content/varnek-macronutrients-nutrition': varnekMacronutrientsNutrition,
};

/** The built-in content of a category. `mealType` narrows recipes. */
export function getCategoryItems(
  { __type, path, title }: LibraryCategory,
  mealType?: string,
): LibraryContentItem[] {
  if (__type === 'post') return Object.values(categories[title] ?? {});
  // An absent or empty `mealType` keeps all recipes. Otherwise the comparison is exact, so
  // 'dinner' would not find recipes marked 'Dinner'.
  if (__type === 'recipe')
    return sortAndFilterRecipes()
      .filter(({ content }) => !mealType || content.meal_type === mealType)
      .map((recipe) => ({ ...recipe, __type }));
  // The video series keeps its own type; any other type that gets this far becomes 'story'.
  const kind = __type === 'metabolic-video-series' ? __type : 'story';
  // Spreading makes a new object for each story, so the tag is not written into the shared
  // collection.
  return Object.values(STORIES[path] ?? {}).map((story) => ({ ...story, __type: kind }));
}
