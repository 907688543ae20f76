import type { LearnArticle } from '@/data/library/records/LearnArticle';
import { useFeatureFlags } from '@/lib/feature-flags/FeatureFlagsContext';

import { storyMatchesFeatureFlags } from './storyMatchesFeatureFlags';
import { useLibraryContext } from './useLibraryContext';

const ANNOUNCED = ['', 'full-screen', 'bottom-sheet'];

const timeOf = ({ content }: LearnArticle) => Date.parse(content.date.replace(' ', 'T'));

const isOut = (story: LearnArticle) => timeOf(story) < Date.now();

/** Whether a piece of news opens over the app. */
export const shouldShowFullScreenWhatsNew = ({ content }: LearnArticle): boolean =>
  ANNOUNCED.includes(content.prominence);

/** The newest piece of news that is announced. Unless the check is skipped, nothing once the member has seen it. */
export function useLatestUnseenWhatsNewContent({ skipViewedCheck = false } = {}): LearnArticle | null {
  const { libraryMap, whatNewStories } = useLibraryContext();
  const flags = useFeatureFlags();
  const latest = Object.values(whatNewStories)
    .filter(shouldShowFullScreenWhatsNew)
    .filter(isOut)
    .toSorted((one, other) => timeOf(other) - timeOf(one))
    .find((story) => storyMatchesFeatureFlags(story, flags));
  return latest && (skipViewedCheck || !libraryMap[latest.slug]) ? latest : null;
}
