/*
 * Draws a caption and, below it, a bundled picture in a rounded frame that takes its height from
 * the given ratio. A ratio of 2 makes a frame 300 wide 150 high.
 */
import { Image, type ImageRequireSource, View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

interface ScreenshotProps {
  caption: string;
  /**
   * A number from require, so remote addresses do not fit here.
   */
  picture: ImageRequireSource;
  /** Its width by its height. */
  ratio: number;
}

/** A part of the app as the member will see it, below what to do there. */
export function Screenshot({ caption, picture, ratio }: ScreenshotProps) {
  const styles = createStyles(useTheme());
  // The picture is hidden from screen readers, so the caption has to say what matters.
  return (
    <View style={styles.item}>
      <Caption1 color="tertiary" style={styles.caption}>
        {caption}
      </Caption1>
      <View style={[styles.frame, { aspectRatio: ratio }]}>
        <Image aria-hidden resizeMode="contain" source={picture} style={styles.picture} />
      </View>
    </View>
  );
}

/**
 * The opacity is appended to the color as text, which works only while colors.white is a six-digit
 * hex value.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  item: { gap: spacing.xs },
  caption: { textAlign: 'center' },
  frame: {
    borderColor: colors.white + HexOpacity.percent15,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    overflow: 'hidden',
  },
  picture: { height: '100%', width: '100%' },
}));
