/*
 * Defines the category with which the library store starts.
 */
import type { LibraryCategory } from './LibraryCategory';

export const recommendedCategory: LibraryCategory = {
  title: 'Recommended',
  path: 'content/recommended',
  __type: 'recommended',
};
