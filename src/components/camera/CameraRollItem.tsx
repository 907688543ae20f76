/*
 * Draws a single square tile for a preview option: a spinner while loading, a thumbnail for a
 * picture, and an icon button for the ways to the camera or the collection. It keeps no state and
 * leaves the meaning of a press to its parent.
 */
import { Image } from 'expo-image';
import { memo } from 'react';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { PreviewOption } from '@/lib/cameraHelpers/getOptionsForPreview';

const SIZE = 55;
const RADIUS = 8;

/**
 * Needs an entry for each option type that is neither loading nor picture, since the lookup below
 * uses the type as key. The const assertion keeps the icon names literal instead of widening them
 * to string.
 */
const TILES = {
  camera: { icon: 'camera-alt', label: 'Take a photo' },
  see_more: { icon: 'collections', label: 'Choose a photo' },
} as const;

interface CameraRollItemProps {
  option: PreviewOption;
  onPress: () => void;
}

/** One tile of the strip of latest photos. */
export const CameraRollItem = memo(function CameraRollItem({ option, onPress }: CameraRollItemProps) {
  const styles = createStyles(useTheme());
  // This tile isn't wrapped in a button, so onPress is unused until real options arrive.
  if (option.type === 'loading') return <LoadingIndicator style={[styles.tile, styles.button]} />;
  if (option.type === 'picture')
    return (
      <OpacityButton accessibilityLabel="Recent photo" buttonId="CameraRollItem.picture" onPress={onPress}>
        <Image contentFit="cover" source={{ uri: option.uri }} style={styles.tile} />
      </OpacityButton>
    );
  const { icon, label } = TILES[option.type];
  return (
    <OpacityButton
      accessibilityLabel={label}
      buttonId={`CameraRollItem.${option.type}`}
      onPress={onPress}
      style={[styles.tile, styles.button]}>
      <TideraIcon color="interactiveTint" name={icon} size="large" />
    </OpacityButton>
  );
});

const createStyles = stylesFromTheme(({ colors }) => ({
  tile: {
    alignItems: 'center',
    borderRadius: RADIUS,
    height: SIZE,
    justifyContent: 'center',
    overflow: 'hidden',
    width: SIZE,
  },
  button: { backgroundColor: colors.buttons.tinted.background, padding: 10 },
}));
