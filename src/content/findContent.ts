import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';

import { getFromAllMaps } from './getFromAllMaps';
import { whatsNew } from './whatsNew';

/** Built-in content or news of the app, by the slug. */
export function findContent(slug: string): LibraryContentItem | null {
  const news = Object.hasOwn(whatsNew, slug) ? whatsNew[slug] : undefined;
  return news ? { ...news, __type: 'story' } : getFromAllMaps(slug);
}
