/*
 * A pressable box of fixed height that shows an optional picture behind a centred play icon and
 * hands each press to the caller.
 */
import { Image } from 'expo-image';
import { StyleSheet } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface VideoThumbnailProps {
  /**
   * With null or undefined the box still shows its overlay colour and the icon.
   */
  picture?: string | null;
  onPress: () => void;
}

/** Leads to a film. */
export function VideoThumbnail({ picture, onPress }: VideoThumbnailProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      accessibilityLabel="Watch Video"
      buttonId="InsightContentViewer.watchVideoButton"
      onPress={onPress}
      style={styles.box}>
      {picture && <Image contentFit="cover" source={picture} style={StyleSheet.absoluteFill} />}
      <TideraCommunityIcon name="play-circle" size={64} style={styles.play} />
    </OpacityButton>
  );
}

/**
 * The picture fills the box absolutely, so overflow 'hidden' is what clips it to the rounded
 * corners. The play icon comes later in the tree and is therefore painted on top.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.overlay,
    borderColor: colors.white,
    borderRadius: borderRadii.lg,
    borderWidth: StyleSheet.hairlineWidth,
    height: 300,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  play: { color: colors.white },
}));
