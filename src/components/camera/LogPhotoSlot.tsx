/*
 * Shows the photo of a log with a cross to remove it, or a camera tile when there is none. A newly
 * chosen photo takes precedence over the saved one. The parent owns both photos and does the
 * adding and removing; this code only picks one of three layouts and reports presses.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';

import { FoodImage } from '@/components/food/FoodImage';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { CameraRollItem } from './CameraRollItem';

interface LogPhotoSlotProps {
  /** Of the photo that the saved log has. */
  imageKey?: string | null;
  /** A photo that was just chosen. */
  photoUri?: string;
  /** Else a press on it removes it, as it does a new one. */
  savedPhotoOpens?: boolean;
  onPressAddImage: () => void;
  onPressRemoveImage: () => void;
}

/** A log's photo, else the way to one. */
export function LogPhotoSlot({
  imageKey,
  photoUri,
  savedPhotoOpens = true,
  onPressAddImage,
  onPressRemoveImage,
}: LogPhotoSlotProps) {
  const styles = createStyles(useTheme());
  // Shared by both layouts with a photo, so removal has the same label, id and handler in each.
  const remove = {
    accessibilityLabel: 'Remove photo',
    buttonId: 'loggingV3Picture.removePictureButton',
    onPress: onPressRemoveImage,
  };
  const cross = <TideraIcon color="primary" name="close" size={20} />;
  // An empty string counts as no photo, like null and undefined.
  if (!photoUri && !imageKey) return <CameraRollItem onPress={onPressAddImage} option={{ type: 'camera' }} />;
  // Here the tile has two separate touch targets: the photo opens in full screen, and only the
  // cross removes it. That is why the button wraps the badge alone.
  if (!photoUri && imageKey && savedPhotoOpens)
    return (
      <View style={styles.reach}>
        <View style={styles.tile}>
          <FoodImage contentFit="cover" fullScreenEnabled imageKey={imageKey} style={styles.photo} />
        </View>
        <OpacityButton {...remove} containerStyle={styles.cornerOfReach} style={styles.badge}>
          {cross}
        </OpacityButton>
      </View>
    );
  // Reached with a new photo, or with a saved one that must not open. The whole tile is the
  // button, and the cross is just a sign on it.
  return (
    <OpacityButton {...remove} containerStyle={styles.reach}>
      <View style={styles.tile}>
        {photoUri ? (
          <Image contentFit="cover" source={{ uri: photoUri }} style={styles.photo} />
        ) : (
          imageKey && <FoodImage contentFit="cover" imageKey={imageKey} style={styles.photo} />
        )}
      </View>
      <View style={[styles.cornerOfTile, styles.badge]}>{cross}</View>
    </OpacityButton>
  );
}

/** How far the badge stands out over the photo's corner. */
const BADGE_OUTSIDE = 12;

/**
 * The padding makes room for the badge inside the touchable box, and the equal negative margin
 * takes that room back from the layout: the box is 55 + 12 = 67 wide but takes up 55. The badge is
 * 20 + 2 × 2 = 24 wide, so 12 outside centres it on the photo's corner.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  reach: {
    marginRight: -BADGE_OUTSIDE,
    marginTop: -BADGE_OUTSIDE,
    paddingRight: BADGE_OUTSIDE,
    paddingTop: BADGE_OUTSIDE,
  },
  tile: {
    backgroundColor: colors.background.glass,
    borderRadius: 8,
    height: 55,
    overflow: 'hidden',
    width: 55,
  },
  photo: { height: 55, width: 55 },
  cornerOfTile: { position: 'absolute', right: -BADGE_OUTSIDE, top: -BADGE_OUTSIDE },
  cornerOfReach: { position: 'absolute', right: 0, top: 0 },
  badge: { backgroundColor: colors.background.tertiary, borderRadius: 12, padding: 2 },
}));
