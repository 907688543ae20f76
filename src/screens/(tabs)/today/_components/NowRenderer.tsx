/*
 * Puts the day's content, the takeover that can cover it and the calendar together around one
 * selected day. The store's day passes through a one-frame delay before it reaches the content and
 * the takeover, while the calendar gets the shared value directly. The provider and the animator
 * hold the same ref, through which the provider can reach the animator.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TideraCalendar } from '@/components/calendar/TideraCalendar';
import { useCurrentTakeoverViewType } from '@/components/takeover/TakeoverContext';
import { type TakeoverAnimatorHandle, TakeoverProvider } from '@/components/takeover/TakeoverProvider';
import { useDaySliderSelectedDayShared } from '@/data/selected-day/useDaySliderSelectedDayShared';
import { useDaySliderStore } from '@/data/selected-day/useDaySliderStore';
import type { RouteOf } from '@/navigation/core/routes';

import { DailyMacroLogsTakeover } from './DailyMacroLogsTakeover';
import { HabitLoopsTakeover } from './HabitLoopsTakeover';
import { HorizontalSwipeSelectedDayChanger } from './HorizontalSwipeSelectedDayChanger';
import { LowGlucoseAlertBanner } from './LowGlucoseAlertBanner';
import { NowContent } from './NowContent';
import { TakeoverAnimator } from './TakeoverAnimator';

/** What a card of Today has opened over the day. */
function Takeover({ date }: { date: string }) {
  // For any other view type the swipe area is left without content.
  const view = useCurrentTakeoverViewType();
  return (
    <HorizontalSwipeSelectedDayChanger style={styles.takeover}>
      {view === 'dailyMacros' && <DailyMacroLogsTakeover date={date} />}
      {view === 'habits' && <HabitLoopsTakeover date={date} />}
    </HorizontalSwipeSelectedDayChanger>
  );
}

/** Follows the selected day a frame later: the strip marks it at once, while a whole day takes longer to draw. */
function useShownDay(): string {
  // The store's change renders the caller at once, but still with the old `shownDay`. `NowContent`
  // is memoized on that string and is skipped in this first pass; it draws when the frame sets the
  // new day.
  const selectedDay = useDaySliderStore((state) => state.selectedDay);
  const [shownDay, setShownDay] = useState(selectedDay);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setShownDay(selectedDay));
    // Cancelling drops days that were passed over. If the day moves from the 3rd to the 4th and on
    // to the 5th before the frame comes, the 4th is never set and only the 5th is drawn.
    return () => cancelAnimationFrame(frame);
  }, [selectedDay]);
  return shownDay;
}

/** Today below its header. All of it follows one selected day. */
export function NowRenderer() {
  const selectedDay = useShownDay();
  const { selectedDayShared } = useDaySliderSelectedDayShared();
  // `params` can be undefined when the route was opened without any, hence the optional access
  // below.
  const { params } = useRoute<RouteOf<'NowRoot'>>();
  const animator = useRef<TakeoverAnimatorHandle>(null);
  return (
    <TakeoverProvider animatorRef={animator} navigateToView={params?.navigateToTakeoverView}>
      <View style={styles.column}>
        <LowGlucoseAlertBanner />
        <TakeoverAnimator ref={animator} takeover={<Takeover date={selectedDay} />}>
          <NowContent selectedDay={selectedDay} />
        </TakeoverAnimator>
        <TideraCalendar selectedDay={selectedDayShared} />
      </View>
    </TakeoverProvider>
  );
}

const styles = StyleSheet.create({ column: { flex: 1, paddingTop: 8 }, takeover: { flex: 1 } });
