import { Image } from 'expo-image';
import { memo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { CameraRollItem } from './CameraRollItem';
import { FoodImage } from '@/components/food/FoodImage';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface LogPhotoSlotProps {
  /** Of the photo that the saved log has. */
  imageKey?: string | null;
  /** A photo that was just chosen. */
  photoUri?: string;
  onPressAddImage: () => void;
  onPressRemoveImage: () => void;
}

/** A log's photo, else the way to one. */
export function LogPhotoSlot({ imageKey, photoUri, onPressAddImage, onPressRemoveImage }: LogPhotoSlotProps) {
  if (photoUri) return <LoggingImage onPressRemove={onPressRemoveImage} uri={photoUri} />;
  if (!imageKey) return <CameraRollItem onPress={onPressAddImage} option={{ type: 'camera' }} />;
  return (
    <LoggingImage
      imageComponent={
        <FoodImage contentFit="cover" fullScreenEnabled imageKey={imageKey} style={layout.photo} />
      }
      onPressRemove={onPressRemoveImage}
    />
  );
}

interface LoggingImageProps {
  uri?: string;
  /** Shown in place of a plain image of `uri`. */
  imageComponent?: ReactElement;
  onPressRemove: () => void;
}

const LoggingImage = memo(function LoggingImage({ uri, imageComponent, onPressRemove }: LoggingImageProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      accessibilityLabel="Remove photo"
      buttonId="loggingV3Picture.removePictureButton"
      containerStyle={styles.reach}
      onPress={onPressRemove}>
      <View style={styles.tile}>
        {imageComponent ?? <Image contentFit="cover" source={{ uri }} style={StyleSheet.absoluteFill} />}
      </View>
      <View style={styles.badge}>
        <TideraIcon color="primary" name="close" size={20} />
      </View>
    </OpacityButton>
  );
});

const layout = StyleSheet.create({ photo: { height: 55, width: 55 } });

/** How far the badge stands out over the photo's corner. */
const BADGE_OUTSIDE = 12;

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
  badge: {
    backgroundColor: colors.background.tertiary,
    borderRadius: 12,
    padding: 2,
    position: 'absolute',
    right: -BADGE_OUTSIDE,
    top: -BADGE_OUTSIDE,
  },
}));
