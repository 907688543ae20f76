/*
 * Shows a story one page at a time inside a frame that stays put, and tells the backend when it is
 * opened, finished and dismissed. The page index is the single state: it picks the page, lights
 * the matching bar and decides whether the story counts as completed. Swipes, and the presses that
 * the page reports, move it by one within bounds. A story without pages draws nothing; after
 * mounting it leaves its own screen and opens what the insight points to.
 */
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { HorizontalSwipeGestureHandler } from '@/components/calendar/HorizontalSwipeGestureHandler';
import { useHandleInsightActionUrl } from '@/components/insights/useHandleInsightActionUrl';
import { isGLP1JourneyInsight, openGLP1JourneyCardInQuorvi } from '@/data/insights/glp1Journey';
import { dismissInsightModal, markModalOpened, markStoryCompleted } from '@/data/insights/storyMarks';
import type { InsightStory, UserFeedPage } from '@/data/insights/UserFeed';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { AlwaysDark } from '@/design-system/theme/AlwaysDark';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { ActivePageVisualizer } from './_components/ActivePageVisualizer';
import { StoryPage } from './_components/StoryPage';
import { getOptimizedImageUrl } from './_utils/getOptimizedImageUrl';
import { usePrefetchedPictures } from './_utils/usePrefetchedPictures';

/**
 * A constant, so that the prefetching hook gets the same array on every render of a story without
 * pages.
 */
const NO_PAGES: readonly UserFeedPage[] = [];
const EVENT = 'Now - Insight Storyviewer';

interface InsightContentViewerProps {
  insight: InsightStory;
  /** The last page has been reached. */
  onCompleted?: () => void;
}

/** Tells the backend how far the member has read. */
function useStoryMarks({ id }: InsightStory, isCompleted: boolean, onCompleted?: () => void): void {
  // Holds the newest callback, so that a parent passing a new function on each render does not set
  // off the completion effect again.
  const latest = useRef(onCompleted);
  // Runs after each render and must stand before the effect that reads the ref, since effects run
  // in the order of their declaration.
  useEffect(() => {
    latest.current = onCompleted;
  });
  useEffect(() => void markModalOpened(id), [id]);
  useEffect(() => {
    // Going back from the last page makes this false again, so reaching the end anew reports it
    // anew.
    if (!isCompleted) return;
    latest.current?.();
    void markStoryCompleted(id);
  }, [id, isCompleted]);
}

/** An insight page by page. One without pages leads on at once to what it is about. */
export function InsightContentViewer({ insight, onCompleted }: InsightContentViewerProps) {
  const { goBack } = useNavigation();
  const handleInsightActionUrl = useHandleInsightActionUrl();
  const { content, id, identifier } = insight;
  const pages = content?.pagedContent ?? NO_PAGES;
  const [index, setIndex] = useState(0);
  // Without pages the index becomes -1 and the page undefined, which the code below takes as the
  // sign to lead on.
  const page = pages[Math.min(index, pages.length - 1)];
  // With 3 pages it turns true at index 2. With none it is true from the start, so such a story is
  // marked completed before it leads on.
  const isCompleted = index + 1 >= pages.length;
  // The link of the button wins; an empty one falls through to that of the content.
  const link = { url: content?.buttonLink || content?.link, title: content?.title };
  useStoryMarks(insight, isCompleted, onCompleted);
  usePrefetchedPictures(pages);

  // Refilled on each render but called from the mount effect alone, which can therefore keep an
  // empty dependency list.
  const follow = useRef(() => {});
  follow.current = () => {
    if (page) return posthogCapture(`${EVENT} - modal opened`, { id: identifier });
    // The story leaves first, so what opens next lies on the screen beneath it, and going back
    // from there does not return to an empty story.
    goBack();
    if (isGLP1JourneyInsight(identifier)) openGLP1JourneyCardInQuorvi(insight);
    else handleInsightActionUrl(link);
  };
  useEffect(() => follow.current(), []);

  const dismiss = () => {
    posthogCapture(`${EVENT} - item dismissed`, { id: identifier, completed: isCompleted });
    void dismissInsightModal(id);
    goBack();
  };
  const goForward = () => setIndex(Math.min(index + 1, pages.length - 1));
  const goBackwards = () => setIndex(Math.max(index - 1, 0));
  if (!page) return null;
  // The index serves as the page's key, so each page is mounted anew and does not inherit the
  // scroll position of the one before.
  return (
    <AlwaysDark>
      <Frame
        count={pages.length}
        index={index}
        onClose={dismiss}
        picture={page.pageBackgroundImage}
        title={content?.title}>
        <HorizontalSwipeGestureHandler onSwipedLeft={goForward} onSwipedRight={goBackwards}>
          <StoryPage
            buttonText={content?.buttonText || 'Learn more'}
            insight={insight}
            isFinalPage={isCompleted}
            key={index}
            onDismiss={dismiss}
            onFollowLink={
              link.url
                ? () => {
                    posthogCapture(`${EVENT} - final page Learn More link pressed`, { id: identifier });
                    handleInsightActionUrl(link);
                  }
                : undefined
            }
            onGoBackwards={goBackwards}
            onGoForward={goForward}
            page={page}
          />
        </HorizontalSwipeGestureHandler>
      </Frame>
    </AlwaysDark>
  );
}

interface FrameProps {
  title?: string | null;
  picture?: string | null;
  index: number;
  count: number;
  onClose: () => void;
  children: ReactNode;
}

/** What stays while the pages change. */
function Frame({ title, picture, index, count, onClose, children }: FrameProps) {
  // Read here and not in the viewer, because only a component beneath AlwaysDark can take its
  // theme from it.
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  const { top, bottom } = useSafeAreaInsets();
  return (
    <LinearGradient
      colors={[colors.primary, colors.background.primary]}
      style={[styles.screen, { paddingBottom: bottom }]}>
      {picture && (
        <View style={StyleSheet.absoluteFill}>
          <FullScreenImageBackground darkenOpacity={0.7} sourceUri={getOptimizedImageUrl(picture)} />
        </View>
      )}
      <View style={[styles.header, { paddingTop: top }]}>
        <Headline accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Headline>
        <CloseButton buttonId="insightHeader.closeButton" onPress={onClose} />
      </View>
      {count > 1 && <ActivePageVisualizer currentIndex={index} totalNumberOfPages={count} />}
      {children}
    </LinearGradient>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    marginHorizontal: spacing.m,
    minHeight: 56,
  },
  title: { flex: 1 },
}));
