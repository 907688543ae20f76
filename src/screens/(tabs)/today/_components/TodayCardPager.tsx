/*
 * Shows glucose, habits and macros of one day as pages of a carousel, under a callout that tells
 * longer-standing members about the macros card. The date goes unchanged to each card, and all of
 * them get the same page size. Since the date is a string, memo skips a render when the parent
 * renders again for the same day.
 */
import { memo } from 'react';

import { Layout } from '@/constants/Layout';
import { useMe } from '@/data/user/useMe';
import { DismissibleInfoCallout } from '@/design-system/layout/DismissibleInfoCallout';
import { TideraPagerCarousel } from '@/design-system/pagers/TideraPagerCarousel';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { DailyMacrosPreview } from './DailyMacrosPreview';
import { GlucoseWidget } from './GlucoseWidget';
import { HabitLoopsSummaryCard } from './HabitLoopsSummaryCard';

const PAGE = { height: 200, width: Layout.screen.width };
/**
 * Counted from zero, this is the habits card, the second child of the carousel. A change in the
 * order of the cards needs a change here.
 */
const HABITS_PAGE = 1;
const PAGE_OF_LARGE_TEXT = { ...PAGE, height: 214 };
const FULL = { paddingTop: 4 };
/** Who joined later has never known Today without the card of the day's macros. */
const MACROS_CARD_SINCE = new Date(2024, 4, 1).getTime();

/**
 * Returns a handler instead of sending the event at once, so record('Shown') can be handed over as
 * a callback.
 */
const record = (what: string) => () =>
  posthogCapture(`Today Card Pager - Daily Macros Widget Info Callout ${what}`);

function MacrosCallout() {
  const startedAt = useMe().me?.startedAt;
  // Nothing shows while the member or the start is unknown. Months count from zero, so the 4 in
  // the cutoff is May, and a start exactly at the cutoff counts as later.
  if (!startedAt || new Date(startedAt).getTime() >= MACROS_CARD_SINCE) return null;
  return (
    <DismissibleInfoCallout
      message="Find the new Daily Macros summary card by swiping the card below. Tap 'See all meals' to view the detailed meals with macros for the selected date."
      onDismiss={record('Dismissed')}
      onShow={record('Shown')}
      persistenceKey="TodayCardPager.DailyMacrosWidget"
      style={{ marginHorizontal: 8, marginTop: 16 }}
      title="How to access your daily meals and macros!"
    />
  );
}

/** The selected "yyyy-MM-dd" day in a few figures, one card a page. */
export const TodayCardPager = memo(function TodayCardPager({ date }: { date: string }) {
  const page = useIsTextLarge() ? PAGE_OF_LARGE_TEXT : PAGE;
  return (
    <>
      <MacrosCallout />
      <TideraPagerCarousel
        analyticsEventName="Today Card Pager"
        defaultPage={HABITS_PAGE}
        persistenceKey="@todayPagerInitialOffset.v6:">
        <GlucoseWidget date={date} style={page} />
        <HabitLoopsSummaryCard date={date} style={page} />
        <DailyMacrosPreview date={date} style={[page, FULL]} />
      </TideraPagerCarousel>
    </>
  );
});
