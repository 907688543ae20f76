/*
 * Shows one recipe from the route params, so the content is already at hand and only its slug and
 * storyblokUuid are passed on beside it. The chosen text size is held here: ContentHeader changes
 * it and RecipeFooter reads it. On mount, and again if the slug changes, the recipe is recorded as
 * viewed. Sharing runs apart from rendering, in a function whose promise the header's handler
 * discards.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { FormatSize } from '@/components/library/formatSizeMap';
import { interactionMutations } from '@/data/library/interactionMutations';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  throttledPerformanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { NEW_LINKING_PREFIX } from '@/navigation/core/links';
import type { RouteOf } from '@/navigation/core/routes';
import { shareLink } from '@/platform/shareLink';

import { ContentHeader } from './_components/ContentHeader';
import { OutsideRecipeButton } from './_components/OutsideRecipeButton';
import { RecipeFooter } from './_components/RecipeFooter';
import { RecipeHeader } from './_components/RecipeHeader';

/**
 * Created once for the module, so repeated layouts and renders go through the same throttle.
 * Inside the component each render would start a fresh one that remembers no earlier call.
 */
const measure = throttledPerformanceMeasure(300);

/**
 * A failed share is reported here and not rethrown, since the caller drops the promise and could
 * not handle a rejection.
 */
async function share(slug: string): Promise<void> {
  try {
    // For the slug 'lentil-soup' the address is the prefix followed by '/blog/lentil-soup'. It is
    // passed on its own and also stands at the end of the message.
    const address = `${NEW_LINKING_PREFIX}/blog/${slug}`;
    const message = `I think you'll like this recipe from Tidera: ${address}`;
    await shareLink('Check out this recipe from Tidera', address, message);
  } catch (error) {
    sendErrorReport(error, 'library/recipe-show - share()');
  }
  // Placed after the catch, so the tap is counted whether sharing worked or failed, though not
  // before shareLink has settled.
  posthogCapture('library/recipe-show - clicked share link', { slug });
}

/** One recipe with its picture or film. */
export function KitchenRecipeDetails() {
  const styles = createStyles(useTheme());
  const {
    hideBackButton,
    recipeContent: recipe,
    recipeSlug: slug,
    storyblokUuid,
  } = useRoute<RouteOf<'library/recipe-show'>>().params;
  const [formatSize, setFormatSize] = useState<FormatSize>('medium');
  // Depends on the slug alone, so a change of text size renders again without recording another
  // view.
  useEffect(() => {
    const { upsertUserLibraryContentInteractionsRecordViewed: markViewed } = interactionMutations;
    void markViewed({ variables: { slug } }).catch(() => {}); // it has been reported
  }, [slug]);

  // An empty list leaves film undefined, and the optional chains below then pass empty strings for
  // the film and its thumbnail. The list itself must exist, as taking it apart would throw on
  // null.
  const [film] = recipe.videos;
  return (
    <View style={styles.screen}>
      <ContentHeader
        closeButtonId={hideBackButton ? 'recipeDetailsModal.closeButton' : undefined}
        formatSize={formatSize}
        onShare={() => void share(slug)}
        setFormatSize={setFormatSize}
        slug={slug}
      />
      <TideraScrollView
        onLayout={() =>
          measure(
            PERFORMANCE_MEASUREMENT.NAVIGATION_LIBRARY_RECIPE,
            PERFORMANCE_MARK.NAVIGATE_TO_LIBRARY_RECIPE,
          )
        }>
        <TideraContentView>
          <RecipeHeader
            authorName={recipe.author ? recipe.author.name : ''}
            authorProfile={recipe.guide_profile}
            imageUrl={recipe.images[0]?.filename ?? ''}
            slug={slug}
            storyblokUuid={storyblokUuid}
            title={recipe.title}
            videoThumbnailUrl={film?.thumbnail.filename ?? ''}
            videoUrl={film?.url.url ?? ''}
            whyWeLoveIt={recipe.why_we_love_it}
          />
          {!!recipe.share_url.url && <OutsideRecipeButton slug={slug} url={recipe.share_url.url} />}
          <RecipeFooter formatSize={formatSize} recipe={recipe} />
        </TideraContentView>
      </TideraScrollView>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
