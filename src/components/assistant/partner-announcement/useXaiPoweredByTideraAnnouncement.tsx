import { useCallback, useRef, useState } from 'react';

import { useMatchesState } from '@/data/start-up/useMatchesState';
import { useMe } from '@/data/user/useMe';
import { useUserValue } from '@/data/user/useUserValue';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';

import { XaiPoweredByTideraFlyUp } from './XaiPoweredByTideraFlyUp';

/** When the member has seen the announcement, and what came of it. */
interface AnnouncementRecord {
  seenAt?: number;
  startedAt?: number;
  dismissedAt?: number;
}
const NOT_SEEN: AnnouncementRecord = {};

interface Gate {
  /** The screen on view offers the assistant. */
  isAssistantVisible: boolean;
  onOpenAssistant: () => void;
  onCancelAssistant?: () => void;
}

/** Stands between the member's first way to the assistant and the assistant, once for each member of a cohort. */
export function useXaiPoweredByTideraAnnouncement({
  isAssistantVisible,
  onOpenAssistant,
  onCancelAssistant,
}: Gate) {
  const isOfCohort = Boolean(useFeatureFlag('mobile_halcyr_user_group_20260605'));
  const isOn = Boolean(useFeatureFlag('mobile_xai_powered_by_tidera_announcement_enabled_20260605'));
  const memberId = useMe().me?.id;
  const isStarted = useMatchesState('Complete');
  const [{ seenAt }, store] = useUserValue('xai_powered_by_tidera_announcement', NOT_SEEN);
  // It holds the announcement back also when the backend did not get the record.
  const [seenHere, setSeenHere] = usePersistedNumber(
    `xai_powered_by_tidera_announcement_seen_at:${memberId ?? 'unknown'}`,
    0,
  );
  const wasShown = useRef(false);
  const [isVisible, setIsVisible] = useState(false);

  const record = useCallback(
    (answer?: 'dismissedAt' | 'startedAt') => {
      const now = Date.now();
      if (!seenHere) setSeenHere(now);
      store((before) => ({ ...before, seenAt: before.seenAt || now, ...(answer && { [answer]: now }) }));
    },
    [seenHere, setSeenHere, store],
  );
  const isDue =
    isOfCohort && isOn && Boolean(memberId) && isStarted && !seenAt && !seenHere && isAssistantVisible;

  const maybeShowAnnouncementBeforeAssistant = useCallback((): boolean => {
    if (!isDue || wasShown.current) return false;
    wasShown.current = true;
    record();
    setIsVisible(true);
    return true;
  }, [isDue, record]);

  const announcementElement = isVisible && (
    <XaiPoweredByTideraFlyUp
      onDismiss={() => {
        record('dismissedAt');
        setIsVisible(false);
        onCancelAssistant?.();
      }}
      onDismissalComplete={() => {
        setIsVisible(false);
        onOpenAssistant();
      }}
      onGetStarted={() => record('startedAt')}
    />
  );
  return { maybeShowAnnouncementBeforeAssistant, announcementElement };
}
