/*
 * Lists recommended content, resolving each recommendation's slug to a full item just before it is
 * drawn. The hook owns the recommendations, and the footer button asks it for new ones. An empty
 * list shows a notice in place of the items.
 */
import { View } from 'react-native';

import { useRecommendedContent } from '@/components/library/useRecommendedContent';
import { getFromAllMaps } from '@/content/getFromAllMaps';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { lightHaptic } from '@/lib/haptics';

import { Breadcrumb } from './_components/Breadcrumb';
import { LibraryHeader } from './_components/LibraryHeader';
import { LibraryItemList } from './_components/LibraryItemList';

/**
 * The fewest recommendations for which the refresh button is offered: with 5 there is no footer,
 * with 6 there is. The count is taken before the slugs are looked up, so fewer rows than this may
 * be on view beside the button.
 */
const ENOUGH_FOR_OTHERS = 6;

/** What the member may like to read next. */
export function AllRecommendations() {
  const styles = createStyles(useTheme());
  const { recommendedContent, refreshRecommendations } = useRecommendedContent();
  const refresh = () => {
    lightHaptic();
    refreshRecommendations();
  };
  return (
    <View style={styles.screen}>
      <LibraryHeader showBackButton title="Recommended" />
      <Breadcrumb />
      <LibraryItemList
        items={recommendedContent.flatMap(({ slug }) => getFromAllMaps(slug) ?? [])}
        ListEmptyComponent={
          <ScreenNotice message="You have read everything that we have." title="Nothing new for now" />
        }
        ListFooterComponent={
          recommendedContent.length < ENOUGH_FOR_OTHERS ? null : (
            <TideraButton
              buttonId="LibraryRecommendations.footer.refreshRecommendations"
              onPress={refresh}
              size="small"
              style={styles.refresh}
              title="Generate New Recommendations"
            />
          )
        }
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  refresh: { alignSelf: 'center', margin: spacing.m },
}));
