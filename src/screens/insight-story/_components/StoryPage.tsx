/*
 * Draws one page of a story over two empty halves that turn the pages when pressed. A page is
 * either a view that the app draws in full or the usual column of opening, headline, body and an
 * ending that depends on whether more pages follow. It holds no state of its own: turning,
 * dismissing and following the story's link are reported to the viewer through props. Headline and
 * hint let touches through, so that a tap on them still turns the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { AudioPlayer } from '@/components/audio/AudioPlayer';
import { useHandleInsightActionUrl } from '@/components/insights/useHandleInsightActionUrl';
import type { InsightStory, UserFeedPage } from '@/data/insights/UserFeed';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { FadeIn } from '@/design-system/layout/FadeIn';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Title1 } from '@/design-system/typography/Title1';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

import { OptimalRangeGlucoseChart } from './OptimalRangeGlucoseChart';
import { StoryPageBody } from './StoryPageBody';
import { VideoThumbnail } from './VideoThumbnail';

interface StoryPageProps {
  page: UserFeedPage;
  insight: InsightStory;
  isFinalPage: boolean;
  buttonText: string;
  /** For a story that leads on. */
  onFollowLink?: () => void;
  onDismiss: () => void;
  onGoBackwards: () => void;
  onGoForward: () => void;
}

/** Contents that the app draws itself, by the names under which pages ask for them. */
const partialContents: Partial<Record<string, ReactNode>> = {
  day_1_welcome_page_2_custom_content: <OptimalRangeGlucoseChart />,
};
const fullPageContents: Partial<Record<string, ReactNode>> = { demo: <Body>Demo</Body> };

/**
 * The name comes with the page's data, and hasOwn keeps one such as "toString" from matching a
 * property that objects inherit. Unknown, empty and missing names give undefined.
 */
const find = (contents: typeof partialContents, name?: string | null) =>
  name && Object.hasOwn(contents, name) ? contents[name] : undefined;

interface OpeningProps extends Pick<StoryPageProps, 'insight' | 'page'> {
  onWatch: () => void;
}

/** What stands above the text of a page. */
function Opening({ insight, onWatch, page }: OpeningProps) {
  const { pageAudioLink, pageHeadline, pageVideoLink, pageVideoThumbnailUrl } = page;
  // Only one thing stands at the top: a video wins over audio, and both win over content drawn by
  // the app.
  if (pageVideoLink) return <VideoThumbnail onPress={onWatch} picture={pageVideoThumbnailUrl} />;
  if (pageAudioLink)
    return (
      <AudioPlayer
        artist="Tidera"
        backgroundColor="transparent"
        date={formatDate(insight.activeAt, ABBREV_MONTH_DAY_YEAR_FORMAT)}
        title={pageHeadline ?? ''}
        url={pageAudioLink}
      />
    );
  return find(partialContents, page.pageCustomPartialContentIdentifier);
}

export function StoryPage(props: StoryPageProps) {
  const styles = createStyles(useTheme());
  const { page, insight } = props;
  const handleInsightActionUrl = useHandleInsightActionUrl();
  // Serves both the thumbnail and the Watch Video button, and gives the headline as the title of
  // what opens.
  const watch = () => handleInsightActionUrl({ url: page.pageVideoLink, title: page.pageHeadline });
  // A recording rules out full-page content, which would otherwise replace the player or the
  // buttons that start the video.
  const isRecording = page.pageVideoLink || page.pageAudioLink;
  const fullPage = isRecording ? undefined : find(fullPageContents, page.pageCustomFullPageContentIdentifier);
  // The turners come first and so lie beneath the texts. The wrapper's box-none lets a touch on
  // its gaps fall through to them, while buttons inside still get theirs. Full-page content
  // replaces the ending too, so such a page shows neither hint nor Dismiss.
  return (
    <TideraScrollView
      contentContainerStyle={styles.content}
      makeContentContainerAtLeastSameHeightAsScrollView>
      <PageTurners {...props} />
      <FadeIn delay={100} duration={300} pointerEvents="box-none" style={styles.texts}>
        {fullPage ?? (
          <>
            <Opening insight={insight} onWatch={watch} page={page} />
            <PassTouches>
              <Title1 accessibilityRole="header">{page.pageHeadline}</Title1>
            </PassTouches>
            <StoryPageBody insight={insight} text={page.pageBody ?? ''} />
            {page.pageVideoLink && (
              <TideraButton
                buttonId="InsightContentViewer.watchVideoButton"
                onPress={watch}
                title="Watch Video"
                type="white"
              />
            )}
            <End {...props} />
          </>
        )}
      </FadeIn>
    </TideraScrollView>
  );
}

/**
 * With pointerEvents set to none the wrapped text is never the target of a touch, which goes to
 * the page turners beneath.
 */
const PassTouches = ({ children }: { children: ReactNode }) => <View pointerEvents="none">{children}</View>;

/** The halves of the screen that turn the pages. They lie under all that can be pressed. */
const PageTurners = ({ onGoBackwards, onGoForward }: StoryPageProps) => (
  <View style={[StyleSheet.absoluteFill, { flexDirection: 'row' }]}>
    <Control accessibilityLabel="Previous page" onPress={onGoBackwards} style={{ flex: 1 }} />
    <Control accessibilityLabel="Next page" onPress={onGoForward} style={{ flex: 1 }} />
  </View>
);

function End({ buttonText, isFinalPage, onDismiss, onFollowLink }: StoryPageProps) {
  const styles = createStyles(useTheme());
  // Before the last page there is only the hint; Dismiss and the link wait for the end.
  if (!isFinalPage)
    return (
      <PassTouches>
        <Callout color="secondary" style={styles.hint}>
          Tap to go to the next page
        </Callout>
      </PassTouches>
    );
  // Shared, so that both forms of the button carry the same id and do the same.
  const dismiss = { buttonId: 'insightContentViewer.dismissButton', onPress: onDismiss };
  // Without a link Dismiss is the main button; with one it becomes a plain text button below the
  // link's.
  if (!onFollowLink) return <TideraButton {...dismiss} title="Dismiss" type="white" />;
  return (
    <View style={styles.buttons}>
      <TideraButton
        buttonId="insightContentViewer.learnMoreButton"
        onPress={onFollowLink}
        title={buttonText}
        type="white"
      />
      <InlineTextButton {...dismiss} label="Dismiss" style={styles.dismiss} />
    </View>
  );
}

/**
 * The content is made at least as tall as the scroll view, so flex-end sets a short page at the
 * bottom of the screen, while a longer one scrolls.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { justifyContent: 'flex-end', paddingBottom: spacing.l, paddingHorizontal: spacing.l },
  texts: { gap: spacing.m, paddingTop: spacing.l },
  hint: { fontStyle: 'italic', marginTop: spacing.l, textAlign: 'center' },
  buttons: { gap: spacing.m, marginTop: spacing.m },
  dismiss: { alignSelf: 'center' },
}));
