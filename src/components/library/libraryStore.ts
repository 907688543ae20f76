import { create } from 'zustand';

import type { Recommendation } from '@/content/recommendContent';
import { registerMemberData } from '@/lib/memberData';

import type { LibraryCategory } from './LibraryCategory';
import { recommendedCategory } from './recommendedCategory';

interface LibraryState {
  /** The category whose list is open. */
  category: LibraryCategory;
  /** Null until the first list was drawn. */
  recommendedContent: readonly Recommendation[] | null;
}

const START: LibraryState = { category: recommendedCategory, recommendedContent: null };

export const useLibraryStore = create<LibraryState>()(() => START);
registerMemberData('library', () => useLibraryStore.setState(START));
