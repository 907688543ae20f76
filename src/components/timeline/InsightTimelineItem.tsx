/*
 * Draws an insight from the feed as a timeline card with its description under the title. A press
 * goes through the same hook as in InsightCard.
 */
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import type { UserFeed } from '@/data/insights/UserFeed';
import { Footnote } from '@/design-system/typography/Footnote';

import { TimelineItemCard } from './TimelineItemCard';
import { useOnPressInsight } from './useOnPressInsight';

export function InsightTimelineItem({ insight }: { insight: UserFeed }) {
  const openInsight = useOnPressInsight();
  // The read state comes from firstClickedAt alone. Missing content leaves the title empty and the
  // Footnote without text.
  return (
    <TimelineItemCard
      icon={<EntryIcon isReadInsight={Boolean(insight.firstClickedAt)} type="INSIGHT" />}
      itemType="insight"
      onPress={() => openInsight(insight)}
      title={insight.content?.title ?? ''}>
      <Footnote>{insight.content?.description}</Footnote>
    </TimelineItemCard>
  );
}
