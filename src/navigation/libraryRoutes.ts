/*
 * Maps the library's route names to their components and header options. A screen either hides the
 * navigator's header or opens as a modal with a title. Components are handed over through
 * functions, so an import is read only when its function is called.
 */
import type { LibraryRoutes } from '@/navigation/core/routes';
import { AllCategories } from '@/screens/library/AllCategories';
import { AllLatest } from '@/screens/library/AllLatest';
import { AllRecommendations } from '@/screens/library/AllRecommendations';
import { Bookmarks } from '@/screens/library/Bookmarks';
import { CategoryShow } from '@/screens/library/CategoryShow';
import { History } from '@/screens/library/History';
import { Library } from '@/screens/library/Library';
import { Search } from '@/screens/library/Search';

import type { Screens } from './Screens';

const ownHeader = { headerShown: false };
/**
 * `as const` keeps `presentation` the literal 'modal' instead of any string, as the navigator's
 * options expect.
 */
const modal = (title: string) => ({ presentation: 'modal', title }) as const;

/**
 * `deepLinkConfig` names 'library' by hand as the screen beneath built-in content, so a new name
 * has to be set there too.
 */
export const libraryRoutes: Screens<LibraryRoutes> = {
  library: { getComponent: () => Library, options: ownHeader },
  'library/search': { getComponent: () => Search, options: modal('Search') },
  'library/bookmarks': { getComponent: () => Bookmarks, options: modal('Bookmarks') },
  'library/history': { getComponent: () => History, options: modal('History') },
  'library/all-categories': { getComponent: () => AllCategories, options: ownHeader },
  'library/all-categories/category-show': { getComponent: () => CategoryShow, options: ownHeader },
  'library/all-latest': { getComponent: () => AllLatest, options: ownHeader },
  'library/all-recommended': { getComponent: () => AllRecommendations, options: ownHeader },
};
