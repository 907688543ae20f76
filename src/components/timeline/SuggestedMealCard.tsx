/*
 * Offers meals for a day in the timeline, worked out from past food logs and the meals already
 * logged. The outer component settles whether to offer anything; the inner one reads the past,
 * computes the suggestions and filters them by the member's earlier answers. Accepting and
 * dismissing both write to one persisted string, which the next render filters by. Several
 * suggestions for today lie side by side as pages, those of another day in a column.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useSidewaysFlings } from '@/components/calendar/useSidewaysFlings';
import { Layout } from '@/constants/Layout';
import {
  useSuggestedMealsEnabled,
  useSuggestedMealsPreference,
} from '@/data/display-preferences/timelinePreferences';
import { useEntriesByTypeAndRange } from '@/data/entries/useEntriesByTypeAndRange';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { useFoodLogsWithFoodItemsFromEntries } from '@/data/logs/hooks/useFoodLogsWithFoodItemsFromEntries';
import { FOOD_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { getSuggestedMealIdentity } from '@/data/suggested-meals/getSuggestedMealIdentity';
import {
  getSuggestedMealLookbackRange,
  getSuggestedMeals,
  isSuggestedMealDateEligible,
} from '@/data/suggested-meals/getSuggestedMeals';
import {
  getSuggestionResolutions,
  resolveSuggestion,
  shouldHideSuggestedMeal,
} from '@/data/suggested-meals/suggestionResolutions';
import { useMealsForSuggestions } from '@/data/suggested-meals/useMealsForSuggestions';
import { useMe } from '@/data/user/useMe';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

import { PILL_OVERHANG, SUGGESTED_MEAL_HEIGHT, SuggestedMeal } from './SuggestedMeal';
import { useLogSuggestedMeal } from './useLogSuggestedMeal';

const GAP = 12;

interface SuggestedMealCardProps {
  /** A "yyyy-MM-dd" day. */
  date: string;
  loggedMeals: readonly FoodLogWithFoodItems[];
}

/** Offers what the member often eats at this time, if they wish so. */
export function SuggestedMealCard({ date, loggedMeals }: SuggestedMealCardProps) {
  const isEnabled = useSuggestedMealsEnabled();
  const [isWanted] = useSuggestedMealsPreference();
  const { isFetched, me } = useMe();
  const { now } = useUpdatedNow();
  const meals = useMealsForSuggestions(date, loggedMeals);
  // Waits for the member's data to be fetched, as the start date is part of the check below.
  if (!isEnabled || !isWanted || !isFetched || !meals) return null;
  if (!isSuggestedMealDateEligible(parseDate(date), new Date(now), me?.startedAt)) return null;
  // Mounted after the checks, so the reads of past meals do not run for a member who has turned
  // suggestions off.
  return <EnabledSuggestedMealCard date={date} loggedMeals={meals} now={now} />;
}

interface EnabledProps {
  date: string;
  loggedMeals: readonly FoodLogWithFoodItems[];
  now: number;
}

function EnabledSuggestedMealCard({ date, loggedMeals, now }: EnabledProps) {
  const { dark } = useTheme();
  const navigation = useNavigation();
  const { start, end } = getSuggestedMealLookbackRange(parseDate(date));
  // Two reads in a row: the entries of the range, then the foods that belong to them. Until they
  // arrive the past counts as empty.
  const { value: entries } = useEntriesByTypeAndRange(FOOD_HEALTH_LOG_TYPES, start, end);
  const { value: pastMeals } = useFoodLogsWithFoodItemsFromEntries(entries);
  const suggestions = useMemo(
    () => getSuggestedMeals(pastMeals ?? [], loggedMeals, parseDate(date), new Date(now)),
    [date, loggedMeals, now, pastMeals],
  );
  // Holds accepted meals as well as dismissed ones, whatever the key says. Renaming the key would
  // lose the answers already stored.
  const [stored, setStored] = usePersistedString('dismissedTimelineMealSuggestion', '');
  const resolutions = getSuggestionResolutions(stored, date);
  const visible = suggestions.filter((meal) => !shouldHideSuggestedMeal(resolutions, meal));

  // Works from the current string rather than the one of this render, so two quick answers do not
  // overwrite each other.
  const resolve = (action: 'accepted' | 'dismissed', meal: FoodLogWithFoodItems) =>
    setStored((current) => resolveSuggestion(current, date, action, meal, Date.now()));
  // One flag for the whole card: saving one meal disables the log button on the others too.
  const { isLogging, log } = useLogSuggestedMeal(date, (meal) => resolve('accepted', meal));
  const configure = () => {
    Toast.hide();
    posthogCaptureMacroTrackingEvent('Timeline Suggested Meals - Configure Pressed');
    navigation.navigate('Settings', {
      screen: 'SettingsRoot',
      params: { initialSearchQuery: 'Suggested Meals' },
    });
  };
  const dismiss = (meal: FoodLogWithFoodItems) => {
    posthogCaptureMacroTrackingEvent('Timeline Suggested Meal Dismissed');
    resolve('dismissed', meal);
    Toast.show({
      text1: 'Meal suggestion dismissed',
      text2: 'Tap to configure suggestions.',
      onPress: configure,
    });
  };

  if (!visible.length) return null;
  // Two meals today make a row; one meal, or two on another day, make a column. Both dates are
  // compared as local calendar days.
  const isRow = visible.length > 1 && parseDate(date).toDateString() === new Date(now).toDateString();
  // Pages are seen one at a time, so each needs its pill; in a column the first pill speaks for
  // the rest.
  const cards = visible.map((meal, index) => (
    <SuggestedMeal
      hasPill={isRow || index === 0}
      isLogging={isLogging}
      key={getSuggestedMealIdentity(meal)}
      meal={meal}
      onDismiss={() => dismiss(meal)}
      onLog={() => log(meal)}
    />
  ));
  // In the dark theme the list below begins with a gap of its own, and the heading above ends without one.
  return (
    <View style={dark ? { marginTop: GAP } : { marginBottom: GAP }}>
      {isRow ? (
        <SidewaysPages>{cards}</SidewaysPages>
      ) : (
        <View style={[styles.column, { gap: dark ? GAP : 1 }]}>{cards}</View>
      )}
    </View>
  );
}

/** One card a page. It keeps a sideways finger that would else change the day. */
function SidewaysPages({ children }: { children: readonly React.ReactElement[] }) {
  const dayFlings = useSidewaysFlings();
  // The flings that change the day wait until this scroll gesture has failed. The memo keeps the
  // same gesture object while the flings stay the same.
  const gesture = useMemo(() => Gesture.Native().blocksExternalGesture(...dayFlings), [dayFlings]);
  // The key joins the meals' identities, so a changed set mounts a new scroll view at its first
  // page. Otherwise dismissing the last page could leave the offset past the end.
  return (
    <GestureDetector gesture={gesture}>
      <ScrollView
        horizontal
        key={children.map(({ key }) => key).join('|')}
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.pages}>
        {children.map((card) => (
          <View key={card.key} style={styles.page}>
            {card}
          </View>
        ))}
      </ScrollView>
    </GestureDetector>
  );
}

/**
 * The scroll view clips, so it is made 72 + 9 = 81 high to hold the pill. The negative margin and
 * the page's top padding, 9 each, cancel out and leave the card where it would be without them.
 */
const styles = StyleSheet.create({
  column: { marginHorizontal: 8 },
  pages: {
    flexGrow: 0,
    height: SUGGESTED_MEAL_HEIGHT + PILL_OVERHANG,
    marginTop: -PILL_OVERHANG,
    width: Layout.screen.width,
  },
  page: { paddingHorizontal: 8, paddingTop: PILL_OVERHANG, width: Layout.screen.width },
});
