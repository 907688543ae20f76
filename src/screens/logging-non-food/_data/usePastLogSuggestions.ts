import { useEffect, useMemo } from 'react';

import { getFormattedNoteForEntry } from '@/data/entries/getFormattedNoteForEntry';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useLatestEntriesForSearchQueryAndTypes } from '@/data/entries/useLatestEntriesForSearchQueryAndTypes';
import { Toast } from '@/design-system/toast/Toast';
import { useDebounce } from '@/lib/hooks/useDebounce';
import { logger } from '@/lib/instrumentation/logger';

const PAUSE_MS = 300;

/** Of logs with the same words the first, which is the newest. */
function withoutRepeats(entries: readonly UiEntry[]): UiEntry[] {
  const seen = new Set<string>();
  return entries.filter(({ note = '', title = '' }) => {
    const words = JSON.stringify([title, note]).toLowerCase();
    return !seen.has(words) && seen.add(words);
  });
}

/** The member's latest logs of that kind whose words match the title, once typing pauses. */
export function usePastLogSuggestions(title: string, type: string) {
  const types = useMemo(() => [type], [type]);
  const searchQuery = useDebounce(title, PAUSE_MS);
  const { error, isLoading, value } = useLatestEntriesForSearchQueryAndTypes({ searchQuery, types });
  useEffect(() => {
    if (!error) return;
    Toast.show({ type: 'error', text1: 'Error fetching past log suggestions' });
    logger.error('[useLoadPastLogSuggestions] error fetching past log suggestions', {
      message: error.message,
    });
  }, [error]);

  const suggestions = useMemo(
    // Until the new kind's logs are in, those of the last one are still here.
    () =>
      withoutRepeats((value ?? []).filter((entry) => entry.type === type)).map((entry) => ({
        entry,
        label: getFormattedNoteForEntry(entry),
      })),
    [type, value],
  );
  return { isLoading, suggestions };
}
