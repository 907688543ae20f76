/*
 * Turns the statistics of a day and its history into cards for a pager. The metrics are built
 * first; if there are enough, the first few are also grouped into an overview card in front. Each
 * entry is then drawn as an overview or as a single metric, depending on its shape.
 */
import { useMemo } from 'react';

import { CardPager } from '../_components/CardPager';
import { DayReviewSection } from '../_components/DayReviewSection';
import { useCarouselSelection } from '../_components/useCarouselSelection';
import type { DayReviewMetricsData } from '../_data/useGetDayReviewMetricsData';
import { DayMetric } from './DayMetric';
import { DayMetricOverview } from './DayMetricOverview';
import { buildDayMetricsFromDayStat } from './dayReviewMetrics';

const CARD_HEIGHT = 214;
/** So many metrics fit on the first card. */
const IN_OVERVIEW = 3;

/** The numbers of the day. Without any the section is left out. */
export function DayMetrics({ dayStats, dayStatsHistory }: DayReviewMetricsData) {
  // Five metrics give six cards: the first three together, then all five one by one. The tiles of
  // the overview count on this order when they lead to a card.
  const cards = useMemo(() => {
    const metrics = buildDayMetricsFromDayStat(dayStats, dayStatsHistory);
    return metrics.length < IN_OVERVIEW ? metrics : [metrics.slice(0, IN_OVERVIEW), ...metrics];
  }, [dayStats, dayStatsHistory]);
  // The date goes along with the count, since another day can have just as many cards.
  const { selectedItemIndex, setSelectedItemIndex, carouselKey } = useCarouselSelection(
    cards.length,
    dayStats?.clientDate,
  );
  // This has to stay below the hooks, which React needs to run in the same order on each render.
  if (!cards.length) return null;
  return (
    <DayReviewSection title="Metrics">
      <CardPager
        height={CARD_HEIGHT}
        items={cards}
        key={carouselKey}
        onSelect={setSelectedItemIndex}
        renderCard={(item, { goTo, isActive }) =>
          'name' in item ? (
            <DayMetric dayMetric={item} isActiveItem={isActive} />
          ) : (
            <DayMetricOverview goToIndex={goTo} metrics={item} />
          )
        }
        selectedIndex={selectedItemIndex}
      />
    </DayReviewSection>
  );
}
