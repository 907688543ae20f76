/*
 * Searches the prebuilt maps for a slug, through a quiet lookup and a second one that also logs a
 * miss.
 */
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import { logger } from '@/lib/instrumentation/logger';

import { prebuiltLibraryContentsMap } from './libraryCollections';

/** Null where there is none. */
export function findInAllMaps(slug: string): LibraryContentItem | null {
  // The maps are tried in order, so a slug that is in two of them gives the first. A record's own
  // __type would override the map's type, because it is spread later.
  for (const { map, type } of prebuiltLibraryContentsMap)
    if (Object.hasOwn(map, slug)) return { __type: type, ...map[slug] } as LibraryContentItem;
  return null;
}

/** Finds built-in content by its slug. */
export function getFromAllMaps(slug: string): LibraryContentItem | null {
  const found = findInAllMaps(slug);
  if (slug && !found) logger.error(`No content found for slug in getFromAllMaps: ${slug}`);
  return found;
}
