/*
 * Plays the guide named by the route's id in a web page. The guide is looked up in the loaded list
 * and its embed address is checked before the page is shown; if either step gives nothing, a
 * notice appears instead. The window's shape decides the layout: upright there is a header, the
 * film and a description, while sideways the header and status bar go and a close button lies over
 * the film.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StatusBar, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useCoreHowToVideos } from '@/data/library/useCoreHowToVideos';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import type { RouteOf } from '@/navigation/core/routes';
import { WebPage } from '@/platform/WebPage';

import { VideoGuideCloseButton } from './_components/VideoGuideCloseButton';
import {
  allowLoomNavigation,
  LOOM_ORIGIN_WHITELIST,
  parseHowToVideoAspectRatio,
  validatedLoomEmbedUri,
} from './_utils/guideAddress';
import { useTurnedScreen } from './_utils/useTurnedScreen';

/** Plays a guide. Held sideways the film fills the screen. */
export function VideoGuidePlayer() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { colors } = theme;
  const navigation = useNavigation();
  const { loomId } = useRoute<RouteOf<'VideoGuidePlayer'>>().params;
  const { data: guides, isPending } = useCoreHowToVideos();
  const { height, width } = useWindowDimensions();
  // Used for the close button held sideways: a left inset of 47 puts it 55 from the edge, clear of
  // a cutout.
  const { left, top } = useSafeAreaInsets();
  useTurnedScreen();

  const guide = guides?.find((one) => one.loomId === loomId);
  // Both the stored address and the requested id go into the check. A missing guide skips it and
  // leaves the page undefined.
  const page = guide && validatedLoomEmbedUri(guide.embedUrl, loomId);
  // A window of 844 by 390 counts as sideways, one of 390 by 844 as upright. A square one counts
  // as upright.
  const isLandscape = width > height;
  // The fallback is the header title while the list loads and when the guide is not found.
  const title = guide?.title ?? 'Video guide';
  // A layout effect sets the header before the screen is painted, so a turn does not show the old
  // header for a frame. It runs again when the title arrives with the data.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        title,
        headerShown: !isLandscape,
        // The header's own tint is passed on here. The button over the film is drawn in white
        // instead, against the black background.
        headerLeft: ({ tintColor }: { tintColor?: string }) => (
          <VideoGuideCloseButton tintColor={tintColor} />
        ),
      }),
    [isLandscape, navigation, title],
  );

  if (isPending) return <LoadingIndicator />;
  // Also reached when loading has failed, since the list is then undefined and no longer pending.
  if (!guide || !page)
    return (
      <View style={styles.notice}>
        <Headline accessibilityRole="header">{"This guide isn't available"}</Headline>
        <Body color="secondary">Go back and choose another video.</Body>
      </View>
    );
  // The web page keeps its place in the tree in both layouts and just the styles around it change.
  // Moving it into separate branches would mount it anew on each turn and restart the film.
  return (
    <View style={[styles.screen, isLandscape && styles.dark]}>
      <StatusBar hidden={isLandscape} />
      <View
        style={[
          styles.dark,
          isLandscape ? styles.fill : { aspectRatio: parseHowToVideoAspectRatio(guide.aspectRatio) },
        ]}>
        <WebPage
          allowsFullscreenVideo
          onShouldStartLoadWithRequest={({ url }) => allowLoomNavigation(url)}
          originWhitelist={LOOM_ORIGIN_WHITELIST}
          playsAtOnce
          source={{ uri: page }}
          testID="video-guide-player"
        />
      </View>
      {isLandscape ? (
        <View style={[styles.close, { left: left + 8, top: top + 8 }]}>
          <VideoGuideCloseButton tintColor={colors.white} />
        </View>
      ) : (
        <Body color="secondary" style={styles.description}>
          {guide.description}
        </Body>
      )}
    </View>
  );
}

/**
 * Sideways, the black style comes after the screen style and so overrides its background.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  dark: { backgroundColor: colors.black },
  fill: { flex: 1 },
  close: { position: 'absolute' },
  description: { padding: spacing.l },
  notice: { gap: spacing.s, padding: spacing.l },
}));
