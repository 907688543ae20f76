/*
 * Shows a food's picture in a small rounded frame, or a mirrored glyph on a glass background when
 * the URL is null, undefined or empty. It is hidden from screen readers.
 */
import { Image } from 'expo-image';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface FoodItemIconProps {
  iconUrl?: string | null;
  /** Of the drumstick. */
  glyphSize?: number;
  style?: StyleProp<ViewStyle>;
}

/** A food's picture, or a drumstick for one without. */
export function FoodItemIcon({ iconUrl, glyphSize, style }: FoodItemIconProps) {
  const styles = createStyles(useTheme());
  // `recyclingKey` makes a reused list row drop the former food's picture when the URL changes,
  // instead of showing it until the new one has loaded.
  return (
    <View aria-hidden style={[styles.frame, !iconUrl && styles.glass, style]}>
      {iconUrl ? (
        <Image contentFit="cover" recyclingKey={iconUrl} source={{ uri: iconUrl }} style={styles.picture} />
      ) : (
        <TideraCommunityIcon color="secondary" name="food-variant" size={glyphSize} style={styles.mirrored} />
      )}
    </View>
  );
}

/**
 * The caller's style is applied after `frame` and can change the 36 by 36 size; the picture fills
 * whatever size results. The hidden overflow cuts it to the round corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  frame: {
    alignItems: 'center',
    borderRadius: borderRadii.md,
    height: 36,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 36,
  },
  glass: { backgroundColor: colors.background.glass },
  picture: { height: '100%', width: '100%' },
  mirrored: { transform: [{ scaleX: -1 }] },
}));
