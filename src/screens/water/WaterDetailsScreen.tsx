/*
 * Shows the water of the day named by the route: total against goal, buttons to act on, and the
 * single entries. Two queries feed it, the entries within the day's time range and the habits of
 * that date, from which the goal is taken. The hero waits for both, while the list below depends
 * on the entries alone and can appear sooner. Setting or changing the goal and logging water are
 * offered only for the current day; an earlier day is there to be read. The goal is edited in a
 * bottom sheet opened from the header or from the button under the hero.
 */
import { useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { View } from 'react-native';

import { LogContextMenuPressable } from '@/components/entries/LogContextMenuPressable';
import { useHabitEditTargetValueBottomSheet } from '@/components/habits/useHabitEditTargetValueBottomSheet';
import { EntryIcon } from '@/components/log-icons/EntryIcon';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { useHabits } from '@/data/habit-targets/useHabits';
import {
  getTotalWaterVolumeInFluidOunces,
  getWaterEntryVolumeInFluidOunces,
} from '@/data/water/waterVolumes';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { Loaded } from '@/design-system/layout/Loaded';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { DEVICE_TIME_FORMAT, formatDate, parseDate } from '@/lib/dateHelper/formatDate';
import { getTimeOnDay } from '@/lib/dateHelper/getTimeOnDay';
import { useTimeRangeForDay } from '@/lib/hooks/useTimeRangeForDay';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import type { RouteOf } from '@/navigation/core/routes';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';

import { formatWater, WaterHero } from './_components/WaterHero';
import { WaterHeroSkeleton, WaterLogSkeleton } from './_components/WaterSkeletons';

/**
 * Kept outside the component so that the query hook receives the same array on every render.
 */
const WATER = ['WATER_INTAKE'];
/**
 * Indents the dividers of both the placeholder and the real list, so that they don't shift when
 * loading ends.
 */
const ICON_SPACE = 68;
/** To drink enough never takes the place of a habit loop. */
const ADDED_WITHOUT_RING = { addNewHabitAsSecondary: true };

/** The title, beside which the goal can be changed. */
function useHeader(canEditGoal: boolean, openHabitConfiguration: (metric: 'water_intake') => void) {
  // The options keep their identity until the goal becomes editable or the opener changes. Without
  // the memo each render would hand a new object to the header hook.
  const header = useMemo(
    () => ({
      // When the goal cannot be edited this returns false, which React renders as nothing.
      headerRight: () =>
        canEditGoal && (
          <InlineTextButton
            buttonId="WaterDetails.editGoalButton"
            label="Edit goal"
            maxFontSizeMultiplier={1} // as the title beside it
            onPress={() => openHabitConfiguration('water_intake')}
          />
        ),
    }),
    [canEditGoal, openHabitConfiguration],
  );
  useNewScreenHeaderStyle('Water', header);
}

/** All that the member drank on one day, against the goal. */
export function WaterDetailsScreen() {
  const styles = createStyles(useTheme());
  // The params are read without a fallback, so whoever opens this screen must pass a date.
  const { date } = useRoute<RouteOf<'WaterDetails'>>().params;
  const day = parseDate(date);
  // This compares two strings, so the date in the route has to be written in the same format as
  // the one from useTodaysDateStr.
  const isCurrentDay = date === useTodaysDateStr();
  const [start, end] = useTimeRangeForDay(date);
  const navigateToLogging = useNavigateToLogging();
  const entries = useEntriesByTypeAndRange(WATER, start, end);
  const habits = useHabits({ date, includeAll: true });
  // Undefined has two meanings: the habits have not arrived, or none of them is for water. Code
  // that needs to tell them apart also looks at habits.data, as the button for setting a goal
  // does; otherwise it would flash up during loading.
  const goal = habits.data?.find(({ metricType }) => metricType === 'water_intake')?.targetValue;
  const { bottomSheet, openHabitConfiguration } = useHabitEditTargetValueBottomSheet(ADDED_WITHOUT_RING);
  // The test is for undefined and not for a falsy value, so a goal of 0 can still be edited.
  useHeader(isCurrentDay && goal !== undefined, openHabitConfiguration);
  // The two waiting states are nested and use the same skeleton, so the placeholder looks the same
  // while first the entries and then the habits are awaited. The log button is tinted as long as
  // no goal is known and filled once there is one, which leaves the stronger look to "Set a daily
  // goal" when both are shown.
  return (
    <>
      <ScrollingScreenContainer contentContainerStyle={styles.content} touchesEdges="bottom">
        <Eyebrow color="secondary" style={styles.date}>
          {formatDate(day, 'EEEE, MMMM d')}
        </Eyebrow>
        <Loaded failure="Your water could not be loaded" of={entries} wait={<WaterHeroSkeleton />}>
          {() => (
            <Loaded failure="Your water goal could not be loaded" of={habits} wait={<WaterHeroSkeleton />}>
              {() => (
                <WaterHero
                  date={day}
                  goal={goal}
                  isCurrentDay={isCurrentDay}
                  total={getTotalWaterVolumeInFluidOunces(entries.data)}
                />
              )}
            </Loaded>
          )}
        </Loaded>
        {isCurrentDay && (
          <View style={styles.actions}>
            {habits.data && goal === undefined && (
              <TideraButton
                buttonId="WaterDetails.setGoalButton"
                onPress={() => openHabitConfiguration('water_intake')}
                size="medium"
                title="Set a daily goal"
              />
            )}
            <TideraButton
              buttonId="WaterDetails.logWaterButton"
              onPress={() =>
                navigateToLogging({
                  type: 'WATER_INTAKE',
                  source: 'water_details',
                  timestamp: getTimeOnDay(date),
                  event: { name: 'Water Details - Log Water Pressed' },
                })
              }
              size="medium"
              title="Log water"
              type={goal === undefined ? 'tinted' : 'filled'}
            />
          </View>
        )}
        <WaterLogs entries={entries} isCurrentDay={isCurrentDay} />
      </ScrollingScreenContainer>
      {bottomSheet}
    </>
  );
}

/**
 * WaterLogs takes the whole query result, not just its rows, because it also has to tell loading
 * and failure from an empty day.
 */
interface WaterLogsProps {
  entries: ReturnType<typeof useEntriesByTypeAndRange>;
  isCurrentDay: boolean;
}

function WaterLogs({ entries, isCurrentDay }: WaterLogsProps) {
  const styles = createStyles(useTheme());
  // The length is read below without a null check, so this relies on data being an array even
  // while the query is pending or has failed.
  const logs = entries.data;
  // The heading stays in all states. Pending shows two placeholder rows. A failed first load shows
  // no rows and no "No water logged", since that would be a false statement about the day; the
  // message for it comes from the hero's place above. Rows appear whenever there are some.
  return (
    <>
      <Title3 accessibilityRole="header" style={styles.heading}>
        {isCurrentDay ? "Today's water" : 'Water logs'}
      </Title3>
      {entries.isPending && (
        <CardGroup dividerLeftIndent={ICON_SPACE}>
          <WaterLogSkeleton />
          <WaterLogSkeleton />
        </CardGroup>
      )}
      {!entries.isPending && !entries.isLoadingError && logs.length === 0 && (
        <View style={styles.nothing}>
          <Headline>No water logged</Headline>
          <Callout color="secondary" style={styles.date}>
            Water you log in Tidera or import from your health app will appear here.
          </Callout>
        </View>
      )}
      {logs.length > 0 && (
        <CardGroup dividerLeftIndent={ICON_SPACE}>
          {logs.map((entry) => (
            <LogContextMenuPressable entry={entry} key={entry.id}>
              <WaterLog entry={entry} />
            </LogContextMenuPressable>
          ))}
        </CardGroup>
      )}
    </>
  );
}

function WaterLog({ entry }: { entry: UiEntry }) {
  const styles = createStyles(useTheme());
  // Every source other than "tidera" counts as the health app, and so does an entry without a
  // payload.
  const origin = entry.payload?.source === 'tidera' ? 'Logged in Tidera' : 'Health app';
  // Being accessible as a whole, the row is read out as one element instead of amount and time
  // apart. An entry whose volume cannot be determined is shown with an amount of 0 rather than
  // left out.
  return (
    <View accessible style={styles.log}>
      <EntryIcon type="WATER_INTAKE" />
      <View>
        <Headline>{formatWater(getWaterEntryVolumeInFluidOunces(entry) ?? 0)}</Headline>
        <Footnote color="tertiary">
          {`${formatDate(entry.timestamp, DEVICE_TIME_FORMAT)} · ${origin}`}
        </Footnote>
      </View>
    </View>
  );
}

/**
 * The "date" style only centres text, and the notice for an empty day uses it as well. The minimum
 * height lets a row grow with larger text.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: pagePadding,
  date: { textAlign: 'center' },
  actions: { gap: spacing.s, paddingVertical: spacing.m },
  heading: { paddingBottom: spacing.s, paddingTop: spacing.m },
  nothing: { alignItems: 'center', gap: spacing.xs, padding: spacing.l },
  log: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 60,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
}));
