/*
 * Looks a slug up in the built-in content first, then in the news passed in, and logs an error
 * when both miss.
 */
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import { logger } from '@/lib/instrumentation/logger';

import { findInAllMaps } from './getFromAllMaps';

/** Built-in content by its slug, or else a piece of news. */
export function findContent(
  slug: string,
  news: Readonly<{ [slug: string]: LearnArticle }>,
): LibraryContentItem | null {
  // This is the lookup that does not log, since a slug it misses may still be news.
  const found = findInAllMaps(slug);
  // An empty slug ends here as null, without a log entry.
  if (found || !slug) return found;
  const story = Object.hasOwn(news, slug) ? news[slug] : undefined;
  if (story) return { ...story, __type: 'story' };
  logger.error(`No content found for slug in useGetPostFromCachedLibraryContent: ${slug}`);
  return null;
}
