/*
 * Draws the shutter button as a disc within a ring and dims it according to two flags from the
 * parent. It doesn't disable itself for either flag, so presses still reach the handlers, and the
 * parent must deal with a press during a capture or after a refusal.
 */
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface CaptureButtonProps {
  isRefused: boolean;
  isCapturing: boolean;
  onPress: () => void;
  onLongPress?: () => void;
}

/**
 * The border lies within the ring's size: 70 less 2 on both sides leaves 66, so the disc of 63 has
 * a gap of 1.5 all round.
 */
const RING = 70;
const DISC = 63;
const BORDER = 2;

/** The round trigger of the camera. It answers even without the permission, to tell what is missing. */
export function CaptureButton({ isCapturing, isRefused, onLongPress, onPress }: CaptureButtonProps) {
  const styles = createStyles(useTheme());
  // The spoken hint is given only when a long press has a handler.
  return (
    <OpacityButton
      accessibilityHint={onLongPress && 'Hold to save the meal at once'}
      accessibilityLabel="Take photo"
      activeOpacity={0.8}
      buttonId="CameraModalControls.snapPictureButton"
      onLongPress={onLongPress}
      onPress={onPress}
      style={[styles.ring, isRefused && styles.refusedRing]}>
      <View style={[styles.disc, isRefused && styles.refused, isCapturing && styles.capturing]} />
    </OpacityButton>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  ring: {
    alignItems: 'center',
    borderColor: colors.text.primary,
    borderRadius: RING / 2,
    borderWidth: BORDER,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  refusedRing: { borderColor: colors.text.tertiary },
  disc: {
    backgroundColor: colors.text.primary,
    borderRadius: DISC / 2,
    height: DISC,
    width: DISC,
  },
  refused: { opacity: 0.5 },
  capturing: { opacity: 0.5, transform: [{ scale: 0.85 }] },
}));
