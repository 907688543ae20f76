/*
 * Builds the library's home as a column of sections: news, the category groups, then short
 * extracts of the latest, recommended and recipe lists. Each extract is cut to a few slugs, which
 * ItemRows turns into cards, and its title links to the full list. Two of those links first put a
 * category into the library context and then push a screen. Which groups are unfolded is known
 * only to Categories.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { recipesCategory, categoriesOfKind } from '@/components/library/libraryCategories';
import { recommendedCategory } from '@/components/library/recommendedCategory';
import { useLibraryContext } from '@/components/library/useLibraryContext';
import { useRecommendedContent } from '@/components/library/useRecommendedContent';
import { getNewestContent } from '@/content/newestContent';
import { sortAndFilterRecipes } from '@/content/sortAndFilterRecipes';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { ItemRows } from './_components/ItemRows';
import { LibraryHeader } from './_components/LibraryHeader';
import { SectionTitle } from './_components/SectionTitle';
import { TwoColumnCategory } from './_components/TwoColumnCategory';
import { WhatsNewCard } from './_components/WhatsNewCard';

/**
 * The title is at once the heading, the React key and the name under which a group is remembered
 * as open, so no two groups may share one. The kind selects the categories, and the colour picks a
 * palette entry; as const keeps both as exact literals for those lookups.
 */
const GROUPS = [
  { title: 'Using Tidera', kind: 'story', color: 'purple' },
  { title: 'Learn more', kind: 'post', color: 'green' },
  { title: 'Varnek video series', kind: 'metabolic-video-series', color: 'blue' },
] as const;

function Categories() {
  const { dangerouslyUsePaletteColors: palette } = useTheme();
  // Titles of the unfolded groups. It starts empty, so all groups are folded after each mount.
  const [open, setOpen] = useState<readonly string[]>([]);
  // Builds a new array each time, so that React sees a change. With ['Learn more'] open, toggling
  // 'Using Tidera' gives both titles, and toggling it again leaves ['Learn more']; other groups
  // keep their state.
  const toggle = (title: string) =>
    setOpen(open.includes(title) ? open.filter((one) => one !== title) : [...open, title]);
  return GROUPS.map(({ color, kind, title }) => (
    <TwoColumnCategory
      buttonColor={palette[color][100]}
      content={categoriesOfKind(kind)}
      isExpanded={open.includes(title)}
      key={title}
      onToggleExpand={() => toggle(title)}
      title={title}
    />
  ));
}

/** The home of the library. */
export function Library() {
  const styles = createStyles(useTheme());
  // Also settles the back button, which appears only if the first route of the parent navigator is
  // 'MoreHome'. Without a parent the comparison is with undefined, and there is no button.
  const navigation = useNavigation<ScreenNavigation>();
  const { setCategory } = useLibraryContext();
  const { recommendedContent } = useRecommendedContent();
  // Runs at every focus, so coming back to this screen counts as a view too. The empty dependency
  // list keeps the callback the same between renders; a new one would run the effect again at each
  // render while focused.
  useFocusEffect(useCallback(() => posthogCapture('library_viewed'), []));
  return (
    <View style={styles.screen}>
      <LibraryHeader showBackButton={navigation.getParent()?.getState().routes[0]?.name === 'MoreHome'} />
      <TideraScrollView>
        <WhatsNewCard />
        <SectionTitle
          link="All categories"
          onPress={() => navigation.push('library/all-categories')}
          title="CATEGORIES"
        />
        <Categories />
        <SectionTitle link="See all" onPress={() => navigation.push('library/all-latest')} title="LATEST" />
        <ItemRows slugs={getNewestContent(0, 3).map(({ slug }) => slug)} />
        <SectionTitle
          link="All recommended"
          onPress={() => {
            // The push below carries no category, so the choice has to be put into the context
            // first.
            setCategory(recommendedCategory);
            navigation.push('library/all-recommended');
          }}
          title="RECOMMENDED"
        />
        <ItemRows slugs={recommendedContent.slice(0, 3).map(({ slug }) => slug)} />
        <SectionTitle
          link="All Recipes"
          onPress={() => {
            // As above, the choice travels through the context: the route receives an empty params
            // object.
            setCategory(recipesCategory);
            // Set before the push, so that a time measured from this mark includes the navigation
            // itself.
            performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_CATEGORY);
            navigation.push('library/all-categories/category-show', {});
          }}
          title="RECIPES"
        />
        <ItemRows
          slugs={sortAndFilterRecipes()
            .slice(0, 4)
            .map(({ slug }) => slug)}
        />
      </TideraScrollView>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
