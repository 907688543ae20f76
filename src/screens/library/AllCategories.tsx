/*
 * Lays out the library's categories in titled groups of two columns, below a button that leads to
 * the recommendations. The groups are built from the shared category lists on each render and
 * drawn in the order of the array, each with its own button color from the palette. Pressing the
 * recommendations button sets the category in the library context and then opens a screen.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { categoriesOfKind, whatsNewCategory } from '@/components/library/libraryCategories';
import { recommendedCategory } from '@/components/library/recommendedCategory';
import { useLibraryContext } from '@/components/library/useLibraryContext';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { ScreenNavigation } from '@/navigation/core/routes';

import { Breadcrumb } from './_components/Breadcrumb';
import { LibraryHeader } from './_components/LibraryHeader';
import { TwoColumnCategory } from './_components/TwoColumnCategory';

/** Every category of the library. */
export function AllCategories() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { blue, green, purple, red } = theme.dangerouslyUsePaletteColors;
  const navigation = useNavigation<ScreenNavigation>();
  const { setCategory } = useLibraryContext();
  // A group's title is also its React key, so two groups must not share one. The category of new
  // stories is added by hand behind those of kind `story`; leaving it out of the array would take
  // it off this screen.
  const groups = [
    { title: 'Using Tidera', content: [...categoriesOfKind('story'), whatsNewCategory], color: purple[100] },
    { title: 'Learn More', content: categoriesOfKind('post'), color: green[100] },
    { title: 'Varnek video series', content: categoriesOfKind('metabolic-video-series'), color: blue[100] },
    { title: 'Recipes', content: categoriesOfKind('recipe'), color: red[100] },
  ];
  return (
    <View style={styles.screen}>
      <LibraryHeader showBackButton title="All categories" />
      <Breadcrumb />
      <TideraScrollView>
        <TideraButton
          buttonId="library.recommended"
          onPress={() => {
            // The context is told first, so that the category change is already requested when the
            // next screen is pushed.
            setCategory(recommendedCategory);
            // `push` puts another screen on the stack, so going back returns here.
            navigation.push('library/all-recommended');
          }}
          style={styles.recommended}
          title="Recommended"
          type="tinted"
        />
        {groups.map(({ color, content, title }) => (
          <TwoColumnCategory buttonColor={color} content={content} key={title} title={title} />
        ))}
      </TideraScrollView>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  recommended: { margin: spacing.m },
}));
