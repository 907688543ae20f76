/*
 * Keeps the list of recommendations in the library store, so that components using this hook see
 * the same one. The list is drawn once the interactions have loaded, and again when
 * refreshRecommendations is called.
 */
import { useCallback, useEffect } from 'react';

import { recommendContent, type Recommendation } from '@/content/recommendContent';

import { useLibraryStore } from './libraryStore';
import { useLibraryContext } from './useLibraryContext';

/**
 * A single shared array keeps the reference steady across renders while no list exists.
 */
const NONE: readonly Recommendation[] = [];

/** Up to ten pieces that the member has not read yet. They stay until others are asked for. */
export function useRecommendedContent() {
  const { isLoading, libraryMap } = useLibraryContext();
  const recommendedContent = useLibraryStore((state) => state.recommendedContent);
  const refreshRecommendations = useCallback(
    () =>
      useLibraryStore.setState(({ recommendedContent: last }) => ({
        recommendedContent: recommendContent(libraryMap, last ?? NONE),
      })),
    [libraryMap],
  );
  useEffect(() => {
    // The null check stops a redraw when libraryMap changes, for instance after a piece was read.
    if (!recommendedContent && !isLoading) refreshRecommendations();
  }, [isLoading, recommendedContent, refreshRecommendations]);
  return { recommendedContent: recommendedContent ?? NONE, refreshRecommendations };
}
