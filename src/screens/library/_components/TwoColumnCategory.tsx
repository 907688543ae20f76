/*
 * Lists library categories as buttons under a title, optionally cut short with a toggle that the
 * parent controls. A press stores the category in the library context and then pushes the category
 * screen; the route itself carries at most a meal type. A recipe category is not shown as itself
 * but is replaced by one button per meal type found in the recipes.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { recipesCategory } from '@/components/library/libraryCategories';
import type { LibraryCategory } from '@/components/library/LibraryCategory';
import { useLibraryContext } from '@/components/library/useLibraryContext';
import { sortAndFilterRecipes } from '@/content/sortAndFilterRecipes';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';
import { lightHaptic } from '@/lib/haptics';
import { PERFORMANCE_MARK, performanceMark } from '@/lib/instrumentation/performanceHelper';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { CategoryButton } from './CategoryButton';

interface TwoColumnCategoryProps {
  title: string;
  /**
   * Buttons end up in one flat list, keyed by category title or meal type, so those names must be
   * distinct within a group.
   */
  content: readonly LibraryCategory[];
  buttonColor: string;
  /** With both the group can be opened and closed. */
  isExpanded?: boolean;
  onToggleExpand?: () => void;
}

/**
 * Counts categories, not buttons: a recipe category among the first four still spreads into all
 * its meal types. With exactly four categories nothing is hidden, and no toggle appears.
 */
const COLLAPSED = 4;

/**
 * The set keeps the order of first appearance: recipes for dinner, lunch and dinner again give
 * dinner, lunch.
 */
const getMealTypes = () => [...new Set(sortAndFilterRecipes().map(({ content }) => content.meal_type))];

/** A titled group of categories. Recipes have a button for each kind of meal. */
export function TwoColumnCategory(props: TwoColumnCategoryProps) {
  const { buttonColor, content, isExpanded, onToggleExpand, title } = props;
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  const { setCategory } = useLibraryContext();
  // `isExpanded` is tested against undefined because false is a real value, the collapsed state.
  // If either prop is missing the list is shown whole, since the member would have no way to open
  // it.
  const canCollapse = isExpanded !== undefined && !!onToggleExpand;
  const shown = canCollapse && !isExpanded ? content.slice(0, COLLAPSED) : content;

  // The context is set before the push because the empty params do not say which category was
  // pressed. The performance mark also precedes the push, so that the navigation falls after it.
  const open = (category: LibraryCategory) => {
    lightHaptic();
    setCategory(category);
    posthogCapture('library category pressed', { category: category.title });
    performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_CATEGORY);
    navigation.push('library/all-categories/category-show', {});
  };
  // Stores the shared `recipesCategory` rather than the entry from `content`, and lets the route
  // param narrow it to one kind of meal.
  const openMealType = (mealType: string) => {
    lightHaptic();
    setCategory(recipesCategory);
    posthogCapture('library recipe category pressed', { mealType });
    performanceMark(PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_CATEGORY);
    navigation.push('library/all-categories/category-show', { mealType });
  };
  return (
    <View style={styles.group}>
      <View style={styles.title}>
        <Title3 accessibilityRole="header">{title}</Title3>
        {canCollapse && content.length > COLLAPSED && (
          <InlineTextButton
            buttonId={`library.category.${title}.toggle`}
            label={isExpanded ? 'See less' : 'See more'}
            onPress={onToggleExpand}
          />
        )}
      </View>
      <View style={styles.buttons}>
        {shown.flatMap((category) =>
          category.__type === 'recipe'
            ? getMealTypes().map((mealType) => (
                <CategoryButton
                  color={buttonColor}
                  key={mealType}
                  label={mealType}
                  onPress={() => openMealType(mealType)}
                />
              ))
            : [
                <CategoryButton
                  color={buttonColor}
                  key={category.title}
                  label={category.title}
                  onPress={() => open(category)}
                />,
              ],
        )}
      </View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  group: { gap: spacing.s, paddingHorizontal: spacing.m, paddingVertical: spacing.s },
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
}));
