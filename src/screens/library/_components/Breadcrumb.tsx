/*
 * Derives a trail of steps from the name of the current route, so a screen passes nothing but the
 * title of its category. The name is split at its slashes and each part is looked up in a table
 * that gives a title and a target. Pressing a step goes back through the existing stack where it
 * can, and replaces the current screen where it cannot.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { Subhead } from '@/design-system/typography/Subhead';
import { lightHaptic } from '@/lib/haptics';
import type { LibraryRoutes, ScreenNavigation } from '@/navigation/core/routes';

/**
 * A new list screen needs its last name segment here to appear in the trail. 'category-show' has
 * no title of its own and takes the category prop instead.
 */
const CRUMBS: Readonly<{ [segment: string]: { title?: string; target: keyof LibraryRoutes } }> = {
  library: { title: 'Library', target: 'library' },
  'all-categories': { title: 'Categories', target: 'library/all-categories' },
  'all-recommended': { title: 'Recommended', target: 'library/all-recommended' },
  'all-latest': { title: 'Latest', target: 'library/all-latest' },
  'category-show': { target: 'library/all-categories/category-show' },
};

/** The way from the library's home to this list. Each step but the last leads back there. */
export function Breadcrumb({ category }: { category?: string }) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  const { name } = useRoute();
  // 'library/all-categories/category-show' becomes Library, Categories and the category's title. A
  // segment missing from the table adds no step.
  const crumbs = name.split('/').flatMap((segment) => CRUMBS[segment] ?? []);

  const goTo = (target: keyof LibraryRoutes) => {
    lightHaptic();
    // Read at the moment of the press, so the positions match the stack as it is then.
    const { index, routes } = navigation.getState();
    // The position of the first route with that name, or -1 if there is none. From index 3 to a
    // target at 1, two screens are popped. If the target is not below, replace swaps out the
    // current screen, so the stack does not grow. The library step skips this and returns to the
    // bottom of the stack.
    const place = routes.findIndex((route) => route.name === target);
    if (target === 'library') navigation.popToTop();
    else if (place >= 0 && place < index) navigation.pop(index - place);
    else navigation.replace(target);
  };
  return (
    <View style={styles.trail}>
      {crumbs.map(({ target, title = category }, index) =>
        index === crumbs.length - 1 ? (
          <Subhead key={target} style={styles.crumb}>
            {title}
          </Subhead>
        ) : (
          <Fragment key={target}>
            <OpacityButton
              accessibilityRole="link"
              buttonId={`library.breadcrumb.${target}`}
              onPress={() => goTo(target)}
              style={styles.crumb}>
              <Subhead color="interactive">{title}</Subhead>
            </OpacityButton>
            <Headline aria-hidden style={styles.caret}>
              ›
            </Headline>
          </Fragment>
        ),
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  trail: {
    alignItems: 'center',
    backgroundColor: colors.background.secondary,
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingHorizontal: 20,
    paddingVertical: 8,
  },
  crumb: { paddingVertical: 4 },
  caret: { marginBottom: 4, marginHorizontal: 8 },
}));
