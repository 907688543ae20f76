/*
 * Shows the items of a day as a carousel that shares its selection through the useTimeline store.
 * The items are loaded here, written to the store in a layout effect and read back from it by the
 * carousel, so list and selected index have one source. A snap writes the index, and a change of
 * index from elsewhere reaches the carousel after a short pause. A day without items shows a box
 * with the loading, failure or empty state instead.
 */
import { memo, type ReactNode, useLayoutEffect } from 'react';
import { View } from 'react-native';

import type { TimelineItem } from '@/data/timeline/TimelineItem';
import { useGetHorizontalTimelineItems } from '@/data/timeline/useGetHorizontalTimelineItems';
import { useTimeline } from '@/data/timeline/useTimeline';
import { Loaded } from '@/design-system/layout/Loaded';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { useDebounce } from '@/lib/hooks/useDebounce';
import { useIsDrawn } from '@/lib/hooks/useIsDrawn';

import { CardCarousel } from './CardCarousel';
import { CARD_HEIGHT } from './TimelineItemCard';
import { TimelineItemRenderer } from './TimelineItemRenderer';

/** While a finger moves over the chart the cards wait for the moment that it chooses. */
const CHOICE_MS = 100;

/** Hands the cards to the chart. Another day begins at its newest card. */
function show(items: readonly TimelineItem[], date: string): void {
  const { setItems, updateSelectedItemIndex } = useTimeline.getState();
  setItems(items, date);
  // Read a second time because the state taken above is a snapshot from before setItems.
  const { selectedItemId } = useTimeline.getState();
  // A selection that is still among the new items stays, so a reload of the same day does not move
  // the member. Otherwise the last card is chosen, index 4 of 5 items. The caller passes no empty
  // list, which would give -1.
  if (!items.some(({ id }) => id === selectedItemId)) updateSelectedItemIndex(items.length - 1);
}

function Cards() {
  const items = useTimeline((state) => state.items);
  const selectedIndex = useTimeline((state) => state.selectedItemIndex);
  const updateSelectedItemIndex = useTimeline((state) => state.updateSelectedItemIndex);
  // activeIndex gets each change at once, but index just a value that has held for 100 ms. A quick
  // sweep from card 2 over 3 to 4 hands 4 to index and skips 3.
  return (
    <CardCarousel
      activeIndex={selectedIndex}
      height={CARD_HEIGHT}
      index={useDebounce(selectedIndex, CHOICE_MS)}
      items={items}
      onSnap={updateSelectedItemIndex}
      renderItem={(row) => <TimelineItemRenderer row={row} />}
    />
  );
}

function DayCards({ date: selectedDate }: { date: string }) {
  // The date that comes back with the items goes to the store, not selectedDate, so that the
  // stored pair belongs together. The rest of the result is passed on to Loaded.
  const { date, isLoading, timelineItems, ...pull } = useGetHorizontalTimelineItems(selectedDate);
  const shownDate = useTimeline((state) => state.date);
  const hasItems = timelineItems.length > 0;
  // A layout effect fills the store before the screen is painted, so the cards of the former day
  // do not flash up. Writing during render instead would update other subscribers in the middle of
  // it. An empty day writes nothing.
  useLayoutEffect(() => {
    if (hasItems) show(timelineItems, date);
  }, [date, hasItems, timelineItems]);

  // Until the first write there is no shownDate and nothing is drawn. The key mounts a new
  // carousel for another day, so its scroll position does not carry over.
  if (hasItems) return shownDate && <Cards key={shownDate} />;
  return (
    <Box>
      <Loaded
        failure="The day could not be loaded"
        isSmall
        of={{ ...pull, data: null, isPending: isLoading }}
        wait={<Skeleton radius={20} />}>
        {() => <Headline>No events</Headline>}
      </Loaded>
    </Box>
  );
}

const Box = ({ children }: { children?: ReactNode }) => (
  <View style={createStyles(useTheme()).box}>{children}</View>
);

/** What the glucose chart of a "yyyy-MM-dd" day shows, one card for each moment. Chart and cards select together. */
export const HorizontalTimeline = memo(function HorizontalTimeline({ date }: { date: string }) {
  // The frame has its full height from the first render, so replacing the empty box with cards
  // does not shift what lies below.
  const styles = createStyles(useTheme());
  return <View style={styles.frame}>{useIsDrawn() ? <DayCards date={date} /> : <Box />}</View>;
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  frame: { height: CARD_HEIGHT, marginTop: spacing.s },
  box: {
    alignItems: 'center',
    borderRadius: 20,
    height: 100,
    justifyContent: 'center',
    marginHorizontal: 16,
    overflow: 'hidden',
  },
}));
