/*
 * Lays a picture over the whole of its parent as one large button, with an optional play sign in
 * the middle. It does not take itself away when pressed: the owner has to stop rendering it in
 * onPress.
 */
import { Image, type ImageSource } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface VideoThumbnailOverlayBeforePlayProps {
  /** A built-in picture, where there is no address. */
  thumbnail?: ImageSource | number;
  /**
   * Goes before thumbnail if both are given. An empty one falls through to the built-in picture.
   */
  thumbnailUrl?: string;
  showPlayIcon?: boolean;
  onPress?: () => void;
}

/** Covers a film with its picture. */
export function VideoThumbnailOverlayBeforePlay({
  onPress,
  showPlayIcon = true,
  thumbnail,
  thumbnailUrl,
}: VideoThumbnailOverlayBeforePlayProps) {
  const styles = createStyles(useTheme());
  // The picture is positioned absolutely and so takes no part in the centring, which is left to
  // the play sign. It comes first in the markup and therefore lies beneath the sign.
  return (
    <OpacityButton
      accessibilityLabel="Play video"
      activeOpacity={0.85}
      buttonId="VideoPlayer.poster"
      containerStyle={StyleSheet.absoluteFill}
      onPress={onPress}
      style={styles.cover}>
      <Image contentFit="cover" source={thumbnailUrl || thumbnail} style={StyleSheet.absoluteFill} />
      {showPlayIcon && (
        <View style={styles.play}>
          <TideraIcon color="primary" name="play-circle-filled" size={60} />
        </View>
      )}
    </OpacityButton>
  );
}

/**
 * The radius of 30 is half the icon's size of 60, which makes its ground a circle, so the two have
 * to change together.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  cover: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  // The ground shows through the glyph's triangle, whatever the picture.
  play: { backgroundColor: colors.background.primary, borderRadius: 30, opacity: 0.8 },
}));
