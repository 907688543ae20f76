/*
 * Draws a row's picture in a rounded square tile, and an icon in its place when there is none. The
 * tile keeps its size in both cases, so the text beside it does not shift. A second, empty tile is
 * drawn before the first, and so behind it, when there is a picture and the caller asks for more
 * than one.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE } from './LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE';

interface ListItemContentThumbnailProps {
  ThumbnailComponent?: ReactNode;
  thumbnailSize?: number;
  /** Lets a second tile peek out behind the first. */
  showMultipleThumbnails?: boolean;
  /**
   * When this is false and there is no picture, the tile turns transparent but still takes up its
   * room.
   */
  showPlaceholder?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The square picture of a row. */
export function ListItemContentThumbnail({
  ThumbnailComponent,
  thumbnailSize = LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE,
  showMultipleThumbnails = false,
  showPlaceholder = true,
  style,
}: ListItemContentThumbnailProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const size = { height: thumbnailSize, width: thumbnailSize };
  // Any falsy value counts as no picture, so a caller may pass `condition && <Picture />`.
  const hasPicture = Boolean(ThumbnailComponent);
  return (
    <View style={[!hasPicture && !showPlaceholder && styles.transparent, style]}>
      {hasPicture && showMultipleThumbnails && (
        <View style={[styles.tile, size, styles.secondTile]} testID="list-item-content-thumbnail-secondary" />
      )}
      <View style={[styles.tile, size]}>
        {ThumbnailComponent}
        {!hasPicture && showPlaceholder && (
          <View style={styles.placeholder} testID="list-item-content-thumbnail-placeholder">
            <SvgIcon.Image fill={theme.colors.background.secondary} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The second tile is moved 6 points to the left and 6 down, then turned. At a size of 64 it spans
 * -6 to 58 across and 6 to 70 down before the turn. It is placed absolutely, so it adds nothing to
 * the size of the row.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  tile: { backgroundColor: colors.text.tertiary, borderRadius: 6, overflow: 'hidden' },
  secondTile: {
    bottom: -6,
    left: -6,
    position: 'absolute',
    right: 6,
    top: 6,
    transform: [{ rotate: '-7.5deg' }],
  },
  placeholder: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  transparent: { opacity: 0 },
}));
