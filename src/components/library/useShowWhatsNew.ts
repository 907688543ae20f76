import type { LearnArticle } from '@/data/library/records/LearnArticle';
import { useWhatsNewNotificationsEnabledPersisted } from '@/data/notifications/useWhatsNewNotificationsEnabledPersisted';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useMe } from '@/data/user/useMe';

import { useLatestUnseenWhatsNewContent } from './useLatestUnseenWhatsNewContent';
import { useLibraryContext } from './useLibraryContext';
import { useWhatsNewStore } from './whatsNewStories';

/** The piece of news to announce now, or false. Members hear of nothing that is older than their start. */
export function useShowWhatsNew(): LearnArticle | false {
  const isStarted = useMatchesState('Complete');
  const isUpToDate = useWhatsNewStore((state) => state.isUpToDate);
  // Without it, news that the member has seen would open again.
  const { isKnown, isLoading } = useLibraryContext();
  const [isEnabled] = useWhatsNewNotificationsEnabledPersisted();
  const startedAt = useMe().me?.startedAt;
  const story = useLatestUnseenWhatsNewContent();
  if (!isStarted || !isUpToDate || isLoading || !isKnown || !isEnabled || !startedAt || !story) return false;
  const date = story.content.date.replace(' ', 'T') || story.published_at;
  return new Date(startedAt) > new Date(date) ? false : story;
}
