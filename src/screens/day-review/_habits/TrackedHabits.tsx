/*
 * Builds the habits section of the day as a row of cards. The attainments become the list of
 * cards, with one extra overview card in front when there are enough of them, and the pager draws
 * each entry by its shape. The selection hook keeps the chosen index and supplies the key of the
 * pager. As long as the list is empty, the section hands the query to Loaded instead, with a
 * skeleton, a failure text and a prompt that leads to the choice of habits.
 */
import { useMemo } from 'react';

import { Loaded } from '@/design-system/layout/Loaded';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';

import { CardPager } from '../_components/CardPager';
import { CardSkeleton } from '../_components/CardSkeleton';
import { DayReviewSection } from '../_components/DayReviewSection';
import { PromptCard } from '../_components/PromptCard';
import { useCarouselSelection } from '../_components/useCarouselSelection';
import type { DayReviewHabitsData } from '../_data/useGetDayReviewHabitsData';
import { CARD_HEIGHT } from './CARD_HEIGHT';
import { TrackedHabit } from './TrackedHabit';
import { TrackedHabitOverview } from './TrackedHabitOverview';

/** So many habits have rings, which an overview shows together. */
const WITH_RINGS = 3;

interface TrackedHabitsProps {
  /** "yyyy-MM-dd" */
  date: string;
  /**
   * The query in habits may still lack its data, and previousDayAttainments may be missing too; a
   * card then gets null for the day before.
   */
  data: DayReviewHabitsData;
}

/** How each habit of the day went. */
export function TrackedHabits({ date, data }: TrackedHabitsProps) {
  const navigation = useInstrumentedNavigation();
  const { habits, historyByMetric, previousDayAttainments } = data;
  // Three attainments give four cards: the overview at index 0 and the habits at 1 to 3. Two give
  // just those two. The overview entry is itself an array, so renderCard tells it from a single
  // habit by the absence of "metric".
  const cards = useMemo(() => {
    // Without data the list is empty, which leads to the Loaded branch below rather than to an
    // empty pager.
    const { data: attainments = [] } = habits;
    return attainments.length < WITH_RINGS ? attainments : [attainments.slice(0, WITH_RINGS), ...attainments];
  }, [habits]);
  // The hook gets the number of cards with the overview included, as its index counts that card
  // too. A changed carouselKey makes React mount the pager anew.
  const { selectedItemIndex, setSelectedItemIndex, carouselKey } = useCarouselSelection(cards.length);
  const setUp = () => {
    navigation.navigate('HabitSelection', {});
    posthogCapture('Day Review - Habits - Set up');
  };
  return (
    <DayReviewSection title="Tracked habits">
      {!cards.length && (
        <Loaded
          failure="Your habits could not be loaded"
          isSmall
          of={habits}
          wait={<CardSkeleton height={CARD_HEIGHT} />}>
          {() => (
            <PromptCard
              buttonId="dayReview.nutrition.noData.addLog"
              eyebrow="No habits tracked"
              icon="track-changes"
              label="Set up habits"
              onPress={setUp}
              title="You haven't started tracking habits. Ready to get started?"
            />
          )}
        </Loaded>
      )}
      {cards.length > 0 && (
        <CardPager
          height={CARD_HEIGHT}
          items={cards}
          key={carouselKey}
          onSelect={setSelectedItemIndex}
          renderCard={(item, { goTo }) =>
            'metric' in item ? (
              <TrackedHabit
                attainment={item}
                date={date}
                history={historyByMetric[item.metric]}
                previousDayAttainment={
                  previousDayAttainments?.find(({ metric }) => metric === item.metric) ?? null
                }
              />
            ) : (
              <TrackedHabitOverview date={date} goToIndex={goTo} habits={item} />
            )
          }
          selectedIndex={selectedItemIndex}
        />
      )}
    </DayReviewSection>
  );
}
