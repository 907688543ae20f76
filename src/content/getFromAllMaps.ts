import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import { logger } from '@/lib/instrumentation/logger';

import { prebuiltLibraryContentsMap } from './libraryCollections';

/** Finds built-in content by its slug. */
export function getFromAllMaps(slug: string): LibraryContentItem | null {
  if (!slug) return null;
  for (const { map, type } of prebuiltLibraryContentsMap)
    if (Object.hasOwn(map, slug)) return { __type: type, ...map[slug] } as LibraryContentItem;
  logger.error(`No content found for slug in getFromAllMaps: ${slug}`);
  return null;
}
