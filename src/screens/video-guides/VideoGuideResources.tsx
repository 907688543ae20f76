/*
 * Shows the how-to videos under a fixed introductory line, in one of three states. A spinner
 * stands there while the query is pending, a notice with a retry button when it failed and no
 * guides are held, and otherwise the list. Guides that are already held win over an error, so a
 * failed refetch does not empty the screen. With no data and no error the list gets an empty array
 * and says that there is nothing yet.
 */
import { Fragment, useEffect } from 'react';
import { View } from 'react-native';

import { type CoreHowToVideo, useCoreHowToVideos } from '@/data/library/useCoreHowToVideos';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { VideoGuideRow } from './_components/VideoGuideRow';

/** Lists the short films on how to use the app. */
export function VideoGuideResources() {
  const styles = createStyles(useTheme());
  const { data: guides, error, isFetching, isPending, refetch } = useCoreHowToVideos();
  // The effect depends on the error alone, so a render for another reason, such as isFetching
  // changing during a retry, does not report the same error object twice.
  useEffect(() => {
    if (error) sendErrorReport(error, 'VideoGuideResources');
  }, [error]);
  return (
    <ScrollingScreenContainer defaultPadding>
      <Body color="secondary">Short how-to videos for the app, your programs, and logging.</Body>
      {isPending ? (
        <LoadingIndicator style={styles.notice} />
      ) : error && !guides?.length ? (
        <View style={styles.notice}>
          <Headline>{"Couldn't load video guides"}</Headline>
          <PressableWithHighlight
            disabled={isFetching}
            onPress={() => void refetch()}
            pressableId="videoGuides.retry"
            style={styles.retry}
            testID="video-guides-retry">
            <Body color="interactive">Try again</Body>
          </PressableWithHighlight>
        </View>
      ) : (
        <GuideList guides={guides ?? []} />
      )}
    </ScrollingScreenContainer>
  );
}

/**
 * The loomId is the key of each row, so it has to be unique within the list. A separator comes
 * before each row but the first: three guides give two separators and none at the edges.
 */
function GuideList({ guides }: { guides: readonly CoreHowToVideo[] }) {
  const styles = createStyles(useTheme());
  if (!guides.length) return <Headline style={styles.notice}>No video guides yet</Headline>;
  return (
    <View style={styles.list}>
      {guides.map((guide, index) => (
        <Fragment key={guide.loomId}>
          {index > 0 && <SeparatorWithoutMargin />}
          <VideoGuideRow guide={guide} />
        </Fragment>
      ))}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { marginTop: spacing.s },
  notice: { gap: spacing.s, marginTop: spacing.l },
  retry: { alignSelf: 'flex-start', borderRadius: 8, paddingVertical: spacing.s },
}));
