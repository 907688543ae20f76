/*
 * Shows the items of one category, with a strip of meal types above the list when the category
 * holds recipes. The category is fixed when the screen mounts, while the chosen meal type lives in
 * the route's parameters. Pressing a meal type changes the parameter, which renders the screen
 * again with a new list. New stories come from the library context and are filtered by feature
 * flags, and other categories go through `getCategoryItems`.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { categories, whatsNewCategory } from '@/components/library/libraryCategories';
import { storyMatchesFeatureFlags } from '@/components/library/storyMatchesFeatureFlags';
import { useLibraryContext } from '@/components/library/useLibraryContext';
import { sortAndFilterRecipes } from '@/content/sortAndFilterRecipes';
import type { LibraryContentItem } from '@/data/library/records/LibraryContentItem';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFeatureFlags } from '@/lib/feature-flags/FeatureFlagsContext';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  throttledPerformanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import type { RouteOf, ScreenNavigation } from '@/navigation/core/routes';

import { Breadcrumb } from './_components/Breadcrumb';
import { LibraryHeader } from './_components/LibraryHeader';
import { LibraryItemList } from './_components/LibraryItemList';
import { getCategoryItems } from './_utils/getCategoryItems';

/**
 * Stands for no filter. It is a label on the strip and a value in the parameters, but is turned
 * into undefined before the items are fetched.
 */
const ALL = 'All';
/**
 * Created once for the module, so every render uses the same throttle. One made inside the
 * component would start afresh each time and hold nothing back.
 */
const measure = throttledPerformanceMeasure(300);
/**
 * The set removes repeats and keeps the order of first appearance: dinner, lunch, dinner becomes
 * All, dinner, lunch.
 */
const getMealTypes = () => [ALL, ...new Set(sortAndFilterRecipes().map(({ content }) => content.meal_type))];

/**
 * Holds no state of its own: the active type comes in and a press goes out, so the strip can't
 * disagree with the list below it.
 */
function MealTypes({ active, onChoose }: { active: string; onChoose: (mealType: string) => void }) {
  const styles = createStyles(useTheme());
  return (
    <ScrollView
      contentContainerStyle={styles.mealTypes}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}>
      {getMealTypes().map((mealType) => (
        <TideraButton
          accessibilityState={{ selected: mealType === active }}
          buttonId={`library.mealType.${mealType}`}
          key={mealType}
          onPress={() => onChoose(mealType)}
          title={mealType}
          size="small"
          type={mealType === active ? 'filled' : 'tinted'}
        />
      ))}
    </ScrollView>
  );
}

/** The list of the category that was pressed. */
export function CategoryShow() {
  const styles = createStyles(useTheme());
  const { params } = useRoute<RouteOf<'library/all-categories/category-show'>>();
  const { category: current, whatNewStories } = useLibraryContext();
  const { setParams } = useNavigation<ScreenNavigation>();
  // The category can change while the screen is open below another. After a reload only the screen's address tells it.
  const [category] = useState(
    () =>
      [...categories, whatsNewCategory].find(({ title }) => title === params?.customHeaderTitle) ?? current,
  );
  // Writes the fixed category's title into the parameters, where the initial state above looks for
  // it after a reload. Titles must therefore be unique among the categories, because the first
  // match wins.
  useEffect(() => setParams({ customHeaderTitle: category.title }), [category, setParams]);
  // The parameter may be absent or name an unknown meal type, and both fall back to showing
  // everything. Only values from the strip get through to the filter.
  const mealType = getMealTypes().find((known) => known === params?.mealType) ?? ALL;
  const flags = useFeatureFlags();
  const items = useMemo((): LibraryContentItem[] => {
    // New stories are told apart by path, since their content comes from the context and not from
    // `getCategoryItems`.
    if (category.path !== whatsNewCategory.path)
      return getCategoryItems(category, mealType === ALL ? undefined : mealType);
    // Dates are compared as text with the operands swapped, so the greatest string comes first.
    // That is the newest story only while the text order of the dates matches their order in time.
    // The `__type` tag makes each story fit the item type that the list takes.
    return Object.values(whatNewStories)
      .filter((story) => storyMatchesFeatureFlags(story, flags))
      .toSorted((one, other) => other.content.date.localeCompare(one.content.date))
      .map((story) => ({ ...story, __type: 'story' }));
  }, [category, flags, mealType, whatNewStories]);
  return (
    <View style={styles.screen}>
      <LibraryHeader showBackButton title={category.title} />
      <Breadcrumb category={category.title} />
      {category.__type === 'recipe' && (
        <MealTypes active={mealType} onChoose={(chosen) => setParams({ mealType: chosen })} />
      )}
      <LibraryItemList
        items={items}
        onLayout={() =>
          measure(
            PERFORMANCE_MEASUREMENT.NAVIGATION_LIBRARY_CATEGORY,
            PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_CATEGORY,
          )
        }
        ListEmptyComponent={
          <ScreenNotice message="Look into another part of the library." title="Nothing here yet" />
        }
      />
    </View>
  );
}

/**
 * A scroll view grows and shrinks by default. Switching both off keeps the strip as high as its
 * buttons and leaves the remaining height to the list.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  strip: { flexGrow: 0, flexShrink: 0 },
  mealTypes: { gap: spacing.s, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
}));
