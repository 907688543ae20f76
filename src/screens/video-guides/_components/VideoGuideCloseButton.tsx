/*
 * Shows a close button that goes back one screen. Without a tint, iconProps stays undefined rather
 * than carrying a style with no colour.
 */
import { useNavigation } from '@react-navigation/native';

import { CloseButton } from '@/design-system/buttons/CloseButton';

/** Leaves a guide. */
export function VideoGuideCloseButton({ tintColor }: { tintColor?: string }) {
  const { goBack } = useNavigation();
  return (
    <CloseButton
      accessibilityLabel="Close video"
      buttonId="videoGuides.close"
      iconProps={tintColor ? { style: { color: tintColor } } : undefined}
      onPress={goBack}
      testID="video-guide-close"
    />
  );
}
