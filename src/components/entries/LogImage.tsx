/*
 * Shows a log as a square tile with its photo or, without one, an icon chosen by type. One named
 * size sets the side of the tile and the photo and is passed on to the icons.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { FoodImage } from '@/components/food/FoodImage';
import { ExerciseIcon } from '@/components/log-icons/ExerciseIcon';
import { FoodIcon } from '@/components/log-icons/FoodIcon';
import { NoteIcon } from '@/components/log-icons/NoteIcon';
import type { UiEntry } from '@/data/entries/UiEntry';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

export const TINY_IMAGE_ICON_CONTAINER_SIZE = 40;

/**
 * The keys are also the permitted values of the size prop, so a size added here can be used at
 * once.
 */
const SIDES = {
  tiny: TINY_IMAGE_ICON_CONTAINER_SIZE,
  small: 48,
  medium: 64,
  large: 76,
  extraLarge: 88,
} as const;

interface LogImageProps {
  entry: Pick<UiEntry, 'imageKey' | 'payload' | 'type'>;
  /** A tap opens the photo over the whole screen. */
  showImageModal?: boolean;
  size?: keyof typeof SIDES;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A log's photo, else the glyph of its kind. */
export function LogImage({ entry, showImageModal = true, size = 'medium', containerStyle }: LogImageProps) {
  const styles = createStyles(useTheme());
  // The photo gets the same square as the tile. containerStyle comes last and can override the
  // tile, but does not resize the photo.
  const square = { height: SIDES[size], width: SIDES[size] };
  return (
    <View style={[styles.tile, square, containerStyle]}>
      {entry.imageKey ? (
        <FoodImage
          contentFit="cover"
          fullScreenEnabled={showImageModal}
          imageKey={entry.imageKey}
          style={square}
        />
      ) : (
        <KindOfLog entry={entry} size={size} />
      )}
    </View>
  );
}

function KindOfLog({ entry: { payload, type }, size }: Required<Pick<LogImageProps, 'entry' | 'size'>>) {
  if (isAnyFoodLogType(type)) return <FoodIcon name={payload?.icon} size={size} />;
  // Whatever is neither food nor exercise gets the note icon, which takes no name from the
  // payload.
  return type === 'EXERCISE' ? <ExerciseIcon name={payload?.icon} size={size} /> : <NoteIcon size={size} />;
}

/**
 * Hiding the overflow cuts the photo to the tile's rounded corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  tile: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: borderRadii.mdxl,
    justifyContent: 'center',
    overflow: 'hidden',
  },
}));
