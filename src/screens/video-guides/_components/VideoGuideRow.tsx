/*
 * Draws one guide of the list as a pressable row, with a picture on one side and title and
 * description on the other. The guide's loomId ties everything together: it finds the built-in
 * preview, names the row for tests, and is what the analytics event and the player route receive.
 * With large text the same parts are stacked instead of standing side by side.
 */
import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import type { CoreHowToVideo } from '@/data/library/useCoreHowToVideos';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Footnote } from '@/design-system/typography/Footnote';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useTextSize } from '@/platform/textSize';

import { VIDEO_GUIDE_PREVIEWS } from '../_utils/videoGuidePreviews';

/** From this size of text on there is no room beside the picture. */
const STACKED_FROM = 1.5;

export function VideoGuideRow({ guide: { description, loomId, title } }: { guide: CoreHowToVideo }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // The limit itself counts: at 1.5 the row is stacked, at 1.4 it is not. Stacking also lifts the
  // two-line limit on the description, as the text then has the full width.
  const isStacked = useTextSize() >= STACKED_FROM;
  // An id without an entry gives undefined here, although the type does not say so. The checks
  // below then leave out picture and duration, and the play badge stands on the plain background.
  const preview = VIDEO_GUIDE_PREVIEWS[loomId];
  return (
    <PressableWithHighlight
      accessibilityHint="Play video"
      accessibilityLabel={title}
      onPress={() => {
        posthogCapture('Video Guides - guide opened', { loomId });
        // Only the id is passed on, not the title or description.
        navigate('VideoGuidePlayer', { loomId });
      }}
      pressableId={`videoGuides.${loomId}`}
      style={styles.pressable}
      testID={`video-guide-${loomId}`}>
      <View style={[styles.row, isStacked && styles.stacked]}>
        <View
          accessibilityElementsHidden
          importantForAccessibility="no-hide-descendants"
          style={[styles.preview, isStacked && styles.wide]}>
          {preview && <Image contentFit="cover" source={preview.thumbnail} style={StyleSheet.absoluteFill} />}
          <View style={[styles.badge, styles.left]}>
            <TideraIcon color="white" name="play-arrow" size={14} />
          </View>
          {preview && (
            <View style={[styles.badge, styles.right]}>
              <Caption1Strong style={styles.duration}>{preview.duration}</Caption1Strong>
            </View>
          )}
        </View>
        <View style={isStacked ? styles.wide : styles.texts}>
          <Callout>{title}</Callout>
          <Footnote color="secondary" numberOfLines={isStacked ? undefined : 2}>
            {description}
          </Footnote>
        </View>
      </View>
    </PressableWithHighlight>
  );
}

/**
 * At 4 to 3 a width of 120 gives the picture a height of 90. When stacked, "wide" comes later in
 * the style array and replaces the 120, while the ratio still sets the height. The hidden overflow
 * clips the picture to the rounded corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  pressable: { borderRadius: borderRadii.md },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, paddingVertical: spacing.m },
  stacked: { alignItems: 'stretch', flexDirection: 'column' },
  preview: {
    aspectRatio: 4 / 3,
    backgroundColor: colors.background.tertiary,
    borderRadius: borderRadii.md,
    overflow: 'hidden',
    width: 120,
  },
  wide: { width: '100%' },
  texts: { flex: 1, gap: 4 },
  badge: {
    backgroundColor: colors.black,
    borderRadius: 4,
    bottom: 6,
    paddingHorizontal: 4,
    paddingVertical: 2,
    position: 'absolute',
  },
  left: { left: 6 },
  right: { right: 6 },
  duration: { color: colors.white },
}));
