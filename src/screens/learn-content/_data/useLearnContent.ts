/*
 * Loads one piece of content by slug into local state, ignoring answers that arrive after the slug
 * changed or the screen closed.
 */
import { useEffect, useState } from 'react';

import { getLearnContent } from '@/data/library/learnContent';
import type { LearnContent } from '@/data/library/records/LearnContent';
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';

/** Reads the content from the CMS. The one before stays until there is another. */
export function useLearnContent(slug: string): { isLoading: boolean; story: LearnContent | null } {
  const [isLoading, setIsLoading] = useState(true);
  const [story, setStory] = useState<LearnContent | null>(null);
  useEffect(() => {
    // Each run of the effect has its own flag, so a slow answer for an earlier slug can't
    // overwrite a later one. A failure only leaves a breadcrumb, after which loading still ends.
    let isWanted = true;
    getLearnContent(slug)
      .then(
        (found) => isWanted && found && setStory(found),
        (error) => leaveBreadcrumbFromError(error),
      )
      .finally(() => isWanted && setIsLoading(false));
    return () => {
      isWanted = false;
    };
  }, [slug]);
  return { isLoading, story };
}
