/*
 * Shows the energy of a day as a pager of cards that share one data object and one date. The data
 * decide whether there is a section at all, while the query of the check-in responses tells
 * whether loading failed, and a failure wins over data at hand. Showing the section and moving
 * between its cards are reported to PostHog.
 */
import { useEffect } from 'react';

import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { CardPager } from '../_components/CardPager';
import { DayReviewSection } from '../_components/DayReviewSection';
import { useCarouselSelection } from '../_components/useCarouselSelection';
import { EnergyContextNotesCard } from './EnergyContextNotesCard';
import { EnergyGraphCard } from './EnergyGraphCard';
import { EnergyHeroCard } from './EnergyHeroCard';
import { useGetDayReviewEnergyData } from './useGetDayReviewEnergyData';

/**
 * The order is that of the pages, and events look up the type by index, so moving a card here also
 * changes its card_index there.
 */
const CARDS = [
  { type: 'hero', Card: EnergyHeroCard },
  { type: 'graph', Card: EnergyGraphCard },
  { type: 'context-notes', Card: EnergyContextNotesCard },
] as const;
const HEIGHT = 292;
const EVENT = 'Check Ins - Energy Day Review';

/** The energy ratings of a "yyyy-MM-dd" day. A day without any has no such section. */
export function EnergyCarousel({ date }: { date: string }) {
  const data = useGetDayReviewEnergyData(date);
  const { selectedItemIndex, setSelectedItemIndex, carouselKey } = useCarouselSelection(CARDS.length);
  const count = data?.checkIns.length;
  const average = data?.summary.overallAverage.toFixed(1);
  // The average is a string of one decimal, so a change from 3.42 to 3.44 sends nothing new.
  useEffect(() => {
    if (count)
      posthogCapture(`${EVENT} Displayed`, { date, check_ins_count: count, overall_average: average });
  }, [average, count, date]);
  const answers = useCheckInResponsesForClientDate(date);
  if (answers.isLoadingError)
    return (
      <DayReviewSection title="Energy">
        <LoadFailure failure="Your energy ratings could not be loaded" isSmall refetch={answers.refetch} />
      </DayReviewSection>
    );
  // Comes after the failure, so that a failed load is told and not mistaken for a day without
  // ratings.
  if (!data) return null;

  const record = (what: string, index: number) =>
    posthogCapture(`${EVENT} ${what}`, { card_type: CARDS[index]?.type, card_index: index, date });
  return (
    <DayReviewSection title="Energy">
      <CardPager
        height={HEIGHT}
        items={CARDS}
        key={carouselKey}
        onPressDot={(index) => record('Pagination Pressed', index)}
        onPressNeighbour={(index) => record('Card Navigated', index)}
        onSelect={(index) => {
          setSelectedItemIndex(index);
          record('Card Swiped', index);
        }}
        renderCard={({ Card }) => <Card data={data} date={date} />}
        selectedIndex={selectedItemIndex}
      />
    </DayReviewSection>
  );
}
