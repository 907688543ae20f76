/*
 * Lists the ignored glucose ranges of the last seven days in descending order, with a chart of the
 * selected one above and a window for adding another. The moment the screen counts back from is
 * state: focus, a return to the foreground and an added range renew it, which shifts the queried
 * span. The ranges then lead to their related entries, and the selected row decides which dates
 * the chart shows.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { startOfDay } from 'date-fns/startOfDay';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';

import type { GlucoseDayStripHandle } from '@/components/glucose/GlucoseDayStrip';
import { useOpenGuideCard } from '@/components/guide-cards/useOpenGuideCard';
import { Layout } from '@/constants/Layout';
import { EXCLUDE_GLUCOSE_EXPLAINER } from '@/content/staticGuideCards';
import { useEntriesWithIds } from '@/data/entries/useEntriesWithIds';
import { useIgnoredGlucoseInRange } from '@/data/glucose/useIgnoredGlucoseInRange';
import { HelpButton } from '@/design-system/buttons/HelpButton';
import { PlusButton } from '@/design-system/buttons/PlusButton';
import { HeaderActions } from '@/design-system/headers/HeaderActions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { useOpening } from '@/lib/hooks/useOpening';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { AddIgnoreGlucoseModal } from './_components/AddIgnoreGlucoseModal';
import { CHART_HEIGHT, IgnoreGlucoseChart } from './_components/IgnoreGlucoseChart';
import { IgnoreGlucoseListItem } from './_components/IgnoreGlucoseListItem';

const SHOWN_MS = 7 * 24 * HOUR_MS;
const BELOW_CHART = 10;

/** The end of the days on view. It moves when there can be something new, not with each render. */
function useLatestMoment() {
  // Date.now is passed uncalled, so the clock is read on the first render only; reading it on each
  // render would give the range query new bounds every time.
  const [now, setNow] = useState(Date.now);
  const renew = useCallback(() => setNow(Date.now()), []);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused) renew();
  }, [isFocused, renew]);
  useDoOnAppForegrounded(renew);
  return { now, renew };
}

/** The stretches of glucose that do not count in the member's statistics. */
export function IgnoreGlucose() {
  const styles = createStyles(useTheme());
  const { params } = useRoute<RouteOf<'IgnoreGlucose'>>();
  const startDateToIgnore = params?.startDateToIgnore;
  // Arriving with a date to ignore opens the window at once; without one it waits for the plus
  // button.
  const { isOpen: isShowing, open, close } = useOpening(startDateToIgnore !== undefined);
  const [selectedIndex, setSelectedIndex] = useState(0);
  const chart = useRef<GlucoseDayStripHandle>(null);

  const openGuide = useOpenGuideCard();
  const header = useMemo(() => {
    const explain = () => {
      openGuide(EXCLUDE_GLUCOSE_EXPLAINER);
      posthogCapture('Ignore glucose - explainer opened');
    };
    const add = () => {
      open();
      posthogCapture('Ignore glucose - Add modal opened');
    };
    return {
      headerRight: () => (
        <HeaderActions>
          <HelpButton buttonId="help.ignore.glucose" onPress={explain} />
          <PlusButton buttonId="add.ignore.glucose" onPress={add} />
        </HeaderActions>
      ),
    };
  }, [open, openGuide]);
  useNewScreenHeaderStyle('Ignore Glucose', header);

  const { now, renew } = useLatestMoment();
  const {
    isLoading,
    isLoadingError,
    refetch,
    value: ranges,
  } = useIgnoredGlucoseInRange(now - SHOWN_MS, now, 'desc');
  // Ranges without a childOfHealthLogId add nothing to the list: 'a', null and 'b' give two ids.
  // Before the ranges are loaded the list is empty.
  const { value: entries } = useEntriesWithIds(
    ranges?.flatMap(({ childOfHealthLogId }) => childOfHealthLogId ?? []) ?? [],
  );

  // The selection is a position in ranges, so this is undefined while nothing is loaded or the
  // list is empty; the dates then fall back to the start of today and now.
  const selected = ranges?.[selectedIndex];
  const start = selected?.startTime ?? startOfDay(now).getTime();
  const end = selected?.endTime ?? now;
  // New Date objects on each render would defeat the memo of IgnoreGlucoseChart and run the effect
  // below each time. The numbers compare by value, so the pair is renewed when a time really
  // changes.
  const dates = useMemo(() => ({ startDate: new Date(start), endDate: new Date(end) }), [start, end]);
  useEffect(() => chart.current?.updateChartDate(dates.startDate), [dates]);

  // The modal sits outside the loading branch, so it can open before the ranges arrive. An empty
  // list has two meanings that are told apart: a failed load offers another try, a finished one
  // says that no records were found.
  return (
    <View style={styles.screen}>
      {isLoading ? (
        <LoadingIndicator />
      ) : (
        <>
          <View style={styles.chart}>
            {ranges?.length ? <IgnoreGlucoseChart {...dates} ref={chart} /> : null}
          </View>
          <TideraFlatList
            contentContainerStyle={styles.list}
            data={ranges}
            keyExtractor={({ id }) => id}
            ListEmptyComponent={
              isLoadingError ? (
                <LoadFailure failure="What you have ignored could not be loaded" isSmall refetch={refetch} />
              ) : (
                <Callout style={styles.empty}>
                  No records found in the last 7 days. Tap on the + button to ignore glucose
                </Callout>
              )
            }
            renderItem={({ index, item }) => (
              <IgnoreGlucoseListItem
                index={index}
                isSelected={index === selectedIndex}
                item={item}
                relatedEntry={entries?.find(({ id }) => id === item.childOfHealthLogId)}
                selectItem={setSelectedIndex}
              />
            )}
          />
        </>
      )}
      <AddIgnoreGlucoseModal
        hide={close}
        isShowing={isShowing}
        onAdded={renew}
        startDateToIgnore={startDateToIgnore}
      />
    </View>
  );
}

/**
 * The minimum height holds the chart's place while it is absent or draws nothing, so the list
 * below does not jump.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  chart: { minHeight: CHART_HEIGHT + BELOW_CHART },
  list: { gap: spacing.s, paddingHorizontal: Layout.padding.screenHorizontal },
  empty: { paddingVertical: spacing.m, textAlign: 'center' },
}));
