import type { Recommendation } from '@/content/recommendContent';
import { createMemberStore } from '@/lib/memberStore';

import type { LibraryCategory } from './LibraryCategory';
import { recommendedCategory } from './recommendedCategory';

interface LibraryState {
  /** The category whose list is open. */
  category: LibraryCategory;
  /** Null until the first list was drawn. */
  recommendedContent: readonly Recommendation[] | null;
}

export const useLibraryStore = createMemberStore<LibraryState>('library', () => ({
  category: recommendedCategory,
  recommendedContent: null,
}));
