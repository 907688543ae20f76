/*
 * Lays out an article in a scrolling screen: film or picture, audio player if there is a
 * recording, date and author, title, text. It also follows the reading. The first layout of the
 * text reports the article as opened; scrolling near its end, or a text lower than the screen,
 * reports it as read and marks it seen. Film and recording call the same markSeen when watched or
 * heard, without the read event.
 */
import { format } from 'date-fns/format';
import { lazy, Suspense } from 'react';
import { type NativeScrollEvent, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import type { LearnPage } from '@/data/library/records/LearnContent';
import { useMarkContentSeen } from '@/data/library/useMarkContentSeen';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { RemotePicture } from '@/design-system/media/RemotePicture';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subtitle } from '@/design-system/typography/older/Subtitle';
import { Title } from '@/design-system/typography/older/Title';
import { useCallbackOnce } from '@/lib/hooks/useCallbackOnce';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { ArticleAudio } from './ArticleAudio';
import { ArticleVideo } from './ArticleVideo';

/**
 * React's lazy expects a module with a default export, so the named component is wrapped as one.
 * Its module is loaded on first rendering, and Suspense shows an indicator until then.
 */
const ArticleText = lazy(async () => ({ default: (await import('./ArticleText')).ArticleText }));

const READ_FROM = 0.9;

interface ArticleProps {
  content: LearnPage['content'];
  contentId: string;
  /** Shows it the other way round than the app: dark on light, or light on dark. */
  prefersLightTheme: boolean;
}

/** An article with its film or picture, and its recording if it has one. */
export function Article({ content, contentId, prefersLightTheme }: ArticleProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { colors } = theme;
  const { audio, bodyHtml, fullAuthor, image, parsedDate, title, video } = content;
  const markSeen = useMarkContentSeen(contentId);
  // Layout and scroll events come repeatedly, so both reports are wrapped to be sent once.
  const reportOpened = useCallbackOnce(() => posthogCapture('Article Opened', { title }));
  const reportRead = useCallbackOnce(() => {
    posthogCapture('Article Read', { title });
    markSeen();
  });
  // The offset plus the height of the viewport is the lowest point seen so far at this position.
  // With content 3000 high and a viewport of 800, the threshold is 2700, which is reached from an
  // offset of 1900.
  const reportScroll = ({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) => {
    if (layoutMeasurement.height + contentOffset.y >= READ_FROM * contentSize.height) reportRead();
  };
  // The theme's text and background colours trade places here, and the title and date below make
  // the matching swap. Changing one without the others would cost contrast.
  const ground = prefersLightTheme ? colors.text.primary : colors.background.primary;
  // The format function of date-fns throws on an invalid date, hence the test. The empty result is
  // filtered out of the subtitle, so the author's name then stands there without a dash.
  const date = Number.isNaN(parsedDate.getTime()) ? '' : format(parsedDate, 'MMMM dd, yyyy');
  return (
    <ScrollingScreenContainer
      lightTheme={prefersLightTheme}
      onScroll={({ nativeEvent }) => reportScroll(nativeEvent)}
      scrollEventThrottle={16}
      style={{ backgroundColor: ground }}>
      {video ? (
        <ArticleVideo onWatched={markSeen} title={title} url={video} />
      ) : (
        <RemotePicture source={image?.filename} style={styles.media} />
      )}
      {!!audio && (
        <ArticleAudio
          artist={fullAuthor.name || 'Tidera'}
          onHeard={markSeen}
          date={date}
          image={image?.filename}
          title={title}
          url={audio}
        />
      )}
      <View style={styles.text}>
        <Subtitle
          style={[
            styles.date,
            { color: prefersLightTheme ? colors.background.secondary : colors.text.secondary },
          ]}>
          {[date, fullAuthor.name].filter(Boolean).join(' - ')}
        </Subtitle>
        <Title
          accessibilityRole="header"
          size="xlarge"
          style={[
            styles.title,
            { color: prefersLightTheme ? colors.background.primary : colors.text.primary },
          ]}>
          {title}
        </Title>
        <Suspense fallback={<LoadingIndicator />}>
          <ArticleText
            html={bodyHtml}
            onDrawn={(height) => {
              // Comes first, so that a short article sends the opened event before the read event.
              reportOpened();
              // A text this short may leave nothing to scroll, and then no scroll event would ever
              // report it as read.
              if (height < Layout.screen.height) reportRead();
            }}
            prefersLightTheme={prefersLightTheme}
          />
        </Suspense>
      </View>
    </ScrollingScreenContainer>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  media: { backgroundColor: colors.background.tertiary, height: 200 },
  text: {
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: Layout.padding.screenVertical,
  },
  date: { marginBottom: 12 },
  title: { fontSize: 24, fontWeight: '800', marginVertical: 8 },
}));
