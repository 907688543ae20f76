/*
 * Holds two choices of view in React state and writes each change through to remembered text, from
 * which the next mount starts. The screen reads only the state, so storage matters at mount and on
 * a change.
 */
import { useState } from 'react';

import { rememberedText } from '@/lib/storage/rememberedValues';

import type { RecentTabSortMode } from '../RecentTabSortMode';

const [
  getPersistedLastUsedDetailedLoggingWithMacrosRecentTabMode,
  setPersistedLastUsedDetailedLoggingWithMacrosRecentTabMode,
] = rememberedText('LAST_USED_DETAILED_LOGGING_WITH_MACROS_RECENT_TAB_MODE');
const [
  getPersistedLastUsedDetailedLoggingWithMacrosRecentTabSortMode,
  setPersistedLastUsedDetailedLoggingWithMacrosRecentTabSortMode,
] = rememberedText('LAST_USED_DETAILED_LOGGING_WITH_MACROS_RECENT_TAB_SORT_MODE');

/** Whole meals or their single foods. */
export type RecentTabMode = 'logs' | 'foodItems';

/**
 * Only the exact text 'foodItems' is taken over. Everything else, also when nothing is stored yet,
 * becomes 'logs', so an unknown text cannot get into the state.
 */
const storedMode = (): RecentTabMode =>
  getPersistedLastUsedDetailedLoggingWithMacrosRecentTabMode() === 'foodItems' ? 'foodItems' : 'logs';
const storedSortMode = (): RecentTabSortMode =>
  getPersistedLastUsedDetailedLoggingWithMacrosRecentTabSortMode() === 'frequency' ? 'frequency' : 'date';

/** How the member looks at the recents. It is as it was at the last visit. */
export function useRecentsView() {
  // The function itself is passed, not its result, so React reads the storage for the first render
  // and not again at later ones.
  const [mode, setMode] = useState(storedMode);
  const [sortMode, setSortMode] = useState(storedSortMode);
  return {
    mode,
    sortMode,
    changeMode(newMode: RecentTabMode) {
      setMode(newMode);
      setPersistedLastUsedDetailedLoggingWithMacrosRecentTabMode(newMode);
    },
    changeSortMode(newMode: RecentTabSortMode) {
      setSortMode(newMode);
      setPersistedLastUsedDetailedLoggingWithMacrosRecentTabSortMode(newMode);
    },
  };
}
