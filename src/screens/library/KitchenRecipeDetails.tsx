import { useRoute } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { buildBlogUrl } from '@/components/blog/openBlogInBrowser';
import type { FormatSize } from '@/components/library/formatSizeMap';
import { StoryVideoPlayer } from '@/components/library/StoryVideoPlayer';
import { interactionMutations } from '@/data/library/interactionMutations';
import { ContentCallout } from '@/design-system/cards/ContentCallout';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title1 } from '@/design-system/typography/Title1';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';
import { shareLink } from '@/platform/shareLink';

import { ContentHeader } from './_components/ContentHeader';
import { RecipeFooter } from './_components/RecipeFooter';

async function share(slug: string): Promise<void> {
  try {
    await shareLink('Check out this recipe from Tidera', buildBlogUrl(slug));
  } catch (error) {
    sendErrorReport(error, 'library/recipe-show - share()');
  }
  posthogCapture('library/recipe-show - clicked share link', { slug });
}

/** One recipe with its picture or film. */
export function KitchenRecipeDetails() {
  const styles = createStyles(useTheme());
  const { recipeContent: recipe, recipeSlug: slug } = useRoute<RouteOf<'library/recipe-show'>>().params;
  const [formatSize, setFormatSize] = useState<FormatSize>('medium');
  useEffect(() => {
    const { upsertUserLibraryContentInteractionsRecordViewed: markViewed } = interactionMutations;
    void markViewed({ variables: { slug } }).catch(() => {}); // it has been reported
  }, [slug]);

  const image = recipe.images[0]?.filename ?? '';
  const [film] = recipe.videos;
  return (
    <View style={styles.screen}>
      <ContentHeader
        formatSize={formatSize}
        onShare={() => void share(slug)}
        setFormatSize={setFormatSize}
        slug={slug}
      />
      <TideraScrollView>
        <TideraContentView>
          {film?.url.url ? (
            <StoryVideoPlayer
              slug={slug}
              style={styles.film}
              thumbnailUrl={film.thumbnail.filename || image}
              url={film.url.url}
            />
          ) : (
            !!image && <Image contentFit="cover" source={image} style={styles.image} transition={150} />
          )}
          <View style={styles.head}>
            {recipe.author && <Callout color="secondary">{recipe.author.name}</Callout>}
            <Title1 accessibilityRole="header">{recipe.title}</Title1>
            {!!recipe.why_we_love_it && (
              <ContentCallout body={recipe.why_we_love_it} title="Why we love it" />
            )}
          </View>
          <RecipeFooter formatSize={formatSize} recipe={recipe} />
        </TideraContentView>
      </TideraScrollView>
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  film: { borderRadius: 0, height: 280 },
  image: { backgroundColor: colors.background.tertiary, height: 280 },
  head: { gap: spacing.s, padding: 20 },
}));
