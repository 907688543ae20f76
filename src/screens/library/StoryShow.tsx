/*
 * Looks up a story by the slug in the route and shows it, or a notice with the support address if
 * there is none to show. One effect serves both outcomes: it records a view for a story that was
 * found and logs an error otherwise. The text size lives here, is changed by the header and is
 * read by the story view.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import type { FormatSize } from '@/components/library/formatSizeMap';
import { useGetPostFromCachedLibraryContent } from '@/components/library/useGetPostFromCachedLibraryContent';
import { FEEDBACK_EMAIL } from '@/constants/environment';
import { interactionMutations } from '@/data/library/interactionMutations';
import { CustomHeader } from '@/design-system/layout/CustomHeader';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { logger } from '@/lib/instrumentation/logger';
import type { RouteOf } from '@/navigation/core/routes';

import { ContentHeader } from './_components/ContentHeader';
import { StoryShowView } from './_components/StoryShowView';

/** One article, lesson or piece of news. */
export function StoryShow() {
  const styles = createStyles(useTheme());
  // Unless the route says otherwise, the header leaves room for the top inset. The notice for a
  // missing story adds that room in either case.
  const { slug, touchesScreenTop = true } = useRoute<RouteOf<'library/story-show'>>().params;
  const { goBack } = useNavigation();
  const item = useGetPostFromCachedLibraryContent(slug);
  // A post or a recipe under this slug counts as not found. The check also narrows the type for
  // StoryShowView.
  const story = item && item.__type !== 'post' && item.__type !== 'recipe' ? item : undefined;
  const [formatSize, setFormatSize] = useState<FormatSize>('medium');

  // A string serves as the dependency in place of the story object, so a new object with the same
  // slug does not record a second view.
  const found = story?.slug;
  useEffect(() => {
    // If the story turns up in a later render, found changes and the effect runs again, this time
    // recording the view.
    if (!found) {
      logger.error('StoryShow - activeStory not found', { slug });
      return;
    }
    const { upsertUserLibraryContentInteractionsRecordViewed: markViewed } = interactionMutations;
    void markViewed({ variables: { slug: found } }).catch(() => {}); // it has been reported
  }, [found, slug]);

  // This early return must stay below the hooks, because React needs them called in the same order
  // at every render.
  if (!story)
    return (
      <View style={styles.screen}>
        <CustomHeader addTopInset headerId="StoryShow.StoryNotFound" onGoBack={goBack} />
        <ScreenNotice
          message={`Please contact support at ${FEEDBACK_EMAIL} indicating the article you tried to view.`}
          title="Story not found."
        />
      </View>
    );
  return (
    <View style={styles.screen}>
      <ContentHeader
        addTopInset={touchesScreenTop}
        formatSize={formatSize}
        setFormatSize={setFormatSize}
        slug={slug}
      />
      <StoryShowView formatSize={formatSize} story={story} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
