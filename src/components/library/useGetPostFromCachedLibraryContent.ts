import { useMemo } from 'react';

import { findContent } from '@/content/findContent';

import { useWhatsNewStore } from './whatsNewStories';

/** Content by its slug. It is looked up again when there is more news of the app. */
export function useGetPostFromCachedLibraryContent(slug: string) {
  const news = useWhatsNewStore((state) => state.stories);
  return useMemo(() => findContent(slug, news), [news, slug]);
}
