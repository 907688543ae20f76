import { useMemo } from 'react';

import { interactionMutations } from '@/data/library/interactionMutations';
import { useUserLibraryContentInteractions } from '@/data/library/useUserLibraryContentInteractions';

import type { LibraryCategory } from './LibraryCategory';
import { useLibraryStore } from './libraryStore';
import { useWhatsNewStore } from './whatsNewStories';

const setCategory = (category: LibraryCategory): void => useLibraryStore.setState({ category });

/** What every screen of the library shares: what the member did with its content, and the open category. */
export function useLibraryContext() {
  const category = useLibraryStore((state) => state.category);
  const whatNewStories = useWhatsNewStore((state) => state.stories);
  const { data, isKnown, loading, refetch } = useUserLibraryContentInteractions();
  const libraryData = data.userLibraryContentInteractions;
  return useMemo(
    () => ({
      ...interactionMutations,
      category,
      setCategory,
      isLoading: loading,
      /** False also when it could not be read. */
      isKnown,
      /** For the screens that would say "none". */
      load: { isPending: loading && !isKnown, isLoadingError: !loading && !isKnown, refetch },
      libraryData,
      libraryMap: Object.fromEntries(libraryData.map((interaction) => [interaction.slug, interaction])),
      whatNewStories,
    }),
    [category, isKnown, libraryData, loading, refetch, whatNewStories],
  );
}
