/*
 * Draws an insight from the feed as a list card with its title and time, and hands the insight to
 * the shared opener on a press.
 */
import { GenericCard } from '@/components/entries/GenericCard';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import { timeInterval } from '@/data/entries/entryTexts';
import type { UserFeed } from '@/data/insights/UserFeed';

import { useOnPressInsight } from './useOnPressInsight';

export function InsightCard({ insight }: { insight: UserFeed }) {
  const openInsight = useOnPressInsight();
  // A set firstClickedAt counts as read and changes the icon. Without content the title is an
  // empty string.
  return (
    <GenericCard
      icon={<EntryIcon isReadInsight={Boolean(insight.firstClickedAt)} type="INSIGHT" />}
      onPress={() => openInsight(insight)}
      pressableId={`entryCard.insights.${insight.id}`}
      primaryText={insight.content?.title ?? ''}
      secondaryText={timeInterval(insight.activeAt)}
    />
  );
}
