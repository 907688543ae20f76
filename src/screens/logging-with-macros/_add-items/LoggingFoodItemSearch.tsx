/*
 * Runs the text search panel: the query lives in the store, and the field, the suggestions and the
 * results all work through it. Typing or pressing a suggestion starts a search in the store, and
 * the sections are then drawn from what comes back. An empty query shows meals to start from
 * instead of the list. The field is not controlled by the query, so it is reached through a ref
 * wherever its text has to change from outside.
 */
import { useRef } from 'react';
import { type SectionList, type TextInput, View } from 'react-native';

import { BottomAnchoredSearchInput } from '@/components/food/BottomAnchoredSearchInput';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { FoodItemSourceType } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { setFieldText } from '@/platform/setFieldText';

import { AddItemsNotice } from './AddItemsNotice';
import { FoodItemChoice } from './FoodItemChoice';
import { RowLine, SectionLine } from './listLines';
import { RelatedSearchSuggestions } from './search/RelatedSearchSuggestions';
import { SearchSectionHeader } from './search/SearchSectionHeader';
import { StartSearching, useMealsAroundThisTime } from './search/StartSearching';
import {
  isPlaceholder,
  type SearchRow,
  type SearchSection,
  useSearchSections,
} from './search/useSearchSections';
import { useClearSearchInputFieldForEmptySearchQuery } from './useClearSearchInputFieldForEmptySearchQuery';
import { useSetInitialInputValueForSearchQuery } from './useSetInitialInputValueForSearchQuery';

/**
 * Looked up by the type of the section a row stands in, so each type needs an entry here.
 */
const PLUS_BUTTONS = {
  'recent-items': 'text-search-recently-logged-item-plus-button',
  'custom-foods': 'text-search-custom-food-item-plus-button',
  'food-db': 'text-search-food-db-item-plus-button',
};

/**
 * Reads the store when called, so it needs no hook and stays the same function between renders.
 */
const search = (query: string) => useLoggingWithMacrosState.getState().performManualSearchForQuery(query);
/**
 * Typed text is evened out first: ' Greek Yogurt ' is searched as 'greek yogurt', and a field with
 * nothing but spaces counts as an empty query.
 */
const searchTyped = (text: string) => search(text.trim().toLowerCase());

const doNothing = () => {};
/**
 * The key rests on provider id and name together, so two foods in one section must differ in at
 * least one of them. The placeholder's key is fixed, which leaves room for one in a section.
 */
const keyOf = (row: SearchRow) =>
  isPlaceholder(row) ? 'placeholder' : `nutritionix${row.providerId}${row.name}`;

/** Finds foods by name: in past meals, among the member's own and in the food database. */
export function LoggingFoodItemSearch() {
  const styles = createStyles(useTheme());
  const field = useRef<TextInput>(null);
  const list = useRef<SectionList<SearchRow, SearchSection>>(null);
  const query = useLoggingWithMacrosState((state) => state.searchQuery);
  const suggestions = useLoggingWithMacrosState((state) => state.searchSuggestions);
  const sections = useSearchSections();
  const mealsAroundThisTime = useMealsAroundThisTime();

  useClearSearchInputFieldForEmptySearchQuery(query, field);
  // The callback searches only when there is a query, so an empty one starts nothing.
  useSetInitialInputValueForSearchQuery(query, field, () => query && search(query));

  // The search changes only the store, so the field is given the text here as well. The suggestion
  // is searched just as it is written, without the trimming and lowercasing that typed text gets.
  const searchSuggestion = (text: string) => {
    setFieldText(field.current, text);
    search(text);
    posthogCaptureMacroTrackingEvent('Selected Related Search Suggestion', { text });
  };
  // In a SectionList, itemIndex 0 is the heading and 1 the first row. For the second section this
  // gives sectionIndex 1 and itemIndex 1. The section is found by identity, so it must be the very
  // object that the list was given in sections.
  const showFirstRowOf = (section: SearchSection) =>
    list.current?.scrollToLocation({ sectionIndex: sections.indexOf(section), itemIndex: 1 });

  // The suggestions and the field stand outside the choice between start view and list, so the
  // field keeps its focus and text when the first letter swaps one for the other.
  return (
    <View style={styles.panel}>
      {query === '' ? (
        <StartSearching {...mealsAroundThisTime} />
      ) : (
        <TideraSectionList<SearchRow, SearchSection>
          contentContainerStyle={styles.content}
          ItemSeparatorComponent={RowLine}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          keyExtractor={keyOf}
          ListEmptyComponent={
            <AddItemsNotice
              message="No results found for this search text."
              mode="search"
              title="No Matches"
            />
          }
          // A row that is not drawn yet lies below the window, and its heading with it.
          onScrollToIndexFailed={doNothing}
          ref={list}
          renderItem={({ item, section }) =>
            isPlaceholder(item) ? (
              <Callout color="secondary" style={styles.placeholder}>
                {item.name}
              </Callout>
            ) : (
              <FoodItemChoice
                feature={PLUS_BUTTONS[section.type]}
                item={item}
                navSource="textSearchSelection"
                source={FoodItemSourceType.TextSearch}
              />
            )
          }
          renderSectionHeader={({ section }) => (
            <SearchSectionHeader onPress={() => showFirstRowOf(section)} section={section} />
          )}
          SectionSeparatorComponent={SectionLine}
          sections={sections}
          stickySectionHeadersEnabled
          style={styles.list}
        />
      )}
      <RelatedSearchSuggestions onPressSuggestion={searchSuggestion} suggestions={suggestions} />
      <BottomAnchoredSearchInput onChangeText={searchTyped} placeholder="Search for food" ref={field} />
    </View>
  );
}

/**
 * With flexGrow the content fills the list even when it is short, which gives the notice for no
 * matches the full height to lay itself out in.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  panel: { backgroundColor: colors.background.primary, flex: 1 },
  list: { flex: 1 },
  content: { flexGrow: 1 },
  placeholder: { padding: spacing.l, textAlign: 'center' },
}));
