/*
 * Defines the library's categories as one ordered list and lets callers pick those of one kind.
 * The __type tells the kinds apart; the path alone does not, since the blog categories share one.
 */
import { categories as blogCategories } from '@/content/posts';

import type { LibraryCategory } from './LibraryCategory';
import { recommendedCategory } from './recommendedCategory';

/**
 * Shared by the video entries below, so that they form one kind for categoriesOfKind.
 */
const SERIES = 'metabolic-video-series';

/**
 * Exported by itself as well as listed, so both uses refer to the same object.
 */
export const recipesCategory: LibraryCategory = {
  title: 'Recipes',
  path: 'content/recipes',
  __type: 'recipe',
};
export const whatsNewCategory: LibraryCategory = {
  title: 'New in the app',
  path: 'content/whats-new',
  __type: 'story',
};

/**
 * Blog categories come first, in the key order of their source, and differ only by title. The "New
 * in the app" category is not part of this list.
 */
export const categories: readonly LibraryCategory[] = [
  ...Object.keys(blogCategories).map((title) => ({ title, path: 'content/posts', __type: 'post' as const })),
  recommendedCategory,
  recipesCategory,
  { title: 'How to improve', path: 'content/how-to-improve-your-glucose', __type: 'story' },
  { title: 'How to use Tidera', path: 'content/how-to-use-the-tidera-app', __type: 'story' },
  { title: 'Sensor 101', path: 'content/sensor-101', __type: 'story' },
  { title: 'Glucose 101', path: 'content/metabolic-health-and-glucose-basics', __type: 'story' },
  { title: 'Metabolic health', path: 'content/varnek-metabolic-health', __type: SERIES },
  { title: 'Glucose', path: 'content/varnek-glucose', __type: SERIES },
  { title: 'Insulin', path: 'content/varnek-insulin', __type: SERIES },
  { title: 'Inflammation', path: 'content/varnek-inflammation', __type: SERIES },
  { title: 'Aging', path: 'content/varnek-aging', __type: SERIES },
  { title: 'Exercise & Lifestyle', path: 'content/varnek-exercise-lifestyle', __type: SERIES },
  { title: 'Macros & Nutrition', path: 'content/varnek-macronutrients-nutrition', __type: SERIES },
];

/**
 * Returns a new array in list order, empty if no category has the kind.
 */
export const categoriesOfKind = (kind: LibraryCategory['__type']): LibraryCategory[] =>
  categories.filter(({ __type }) => __type === kind);
