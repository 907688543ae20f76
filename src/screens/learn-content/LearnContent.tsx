/*
 * Shows one piece of learning content, chosen by the slug in the route. useLearnContent supplies
 * the story and its loading state, which also go to the header hook, and the kind of content then
 * decides between the article, video and PDF views.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import type { LearnContent as LearnStory } from '@/data/library/records/LearnContent';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { RouteOf } from '@/navigation/core/routes';

import { Article } from './_components/Article';
import { Pdf } from './_components/Pdf';
import { Video } from './_components/Video';
import { useLearnContent } from './_data/useLearnContent';
import { useLearnContentHeader } from './_data/useLearnContentHeader';
import { usePrefersLightTheme } from './_data/usePrefersLightTheme';

/**
 * A kind that is not listed falls to the default and gets a notice to update the app, instead of
 * an empty screen.
 */
function Content({ story: { content, uuid } }: { story: LearnStory }) {
  const [prefersLightTheme] = usePrefersLightTheme();
  switch (content.component) {
    case 'learn-article':
      return <Article content={content} contentId={uuid} prefersLightTheme={prefersLightTheme} />;
    case 'learn-video':
      return <Video content={content} />;
    case 'learn-pdf':
      return <Pdf content={content} />;
    default:
      return <ScreenNotice message="Update the app to open it." title="Content type not valid" />;
  }
}

/** An article, film or document of the CMS. */
export function LearnContent() {
  const styles = createStyles(useTheme());
  // The defaults stand in for fields that were left out. The params object itself has to be there.
  const { isModal = false, slug = '', title = '' } = useRoute<RouteOf<'LearnContent'>>().params;
  const { isLoading, story } = useLearnContent(slug);
  useLearnContentHeader({ isLoading, isModal, story, title });
  // The story is tested before isLoading, so one that is already there stays on screen during a
  // reload. The notice needs both: no story, and loading at an end.
  return (
    <View style={styles.screen}>
      {story ? (
        <Content story={story} />
      ) : isLoading ? (
        <LoadingIndicator />
      ) : (
        <ScreenNotice
          message="It may have moved, or there is no connection. Go back and try again."
          title="Content not found"
        />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
