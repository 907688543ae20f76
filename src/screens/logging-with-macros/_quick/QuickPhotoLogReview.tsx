/*
 * Shows the photo of the quick log, or an invitation to take one, above the save bar. The image in
 * the store decides between the two and also whether saving is possible. Both the retake button
 * and the empty frame ask the parent to show the camera; the new photo then arrives through the
 * store, not through props.
 */
import { Image } from 'expo-image';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

import { SaveMealBar } from './SaveMealBar';

/** The buttons that float at the top. */
const HEADER = 56;

interface QuickPhotoLogReviewProps {
  /**
   * The parent owns the visibility, since it also hides the header and modes while the camera is
   * open.
   */
  setCameraIsVisible: (isVisible: boolean) => void;
  /**
   * Can only be pressed with an image present, as the bar is disabled without one.
   */
  onSave: () => void;
}

/** The photo of the meal before it is saved, with the way back to the camera. */
export function QuickPhotoLogReview({ onSave, setCameraIsVisible }: QuickPhotoLogReviewProps) {
  const styles = createStyles(useTheme());
  // The content begins below the floating buttons: an inset of 47 plus 56 gives a padding of 103.
  const { top } = useSafeAreaInsets();
  // Without an image the frame becomes one large button that opens the camera.
  const image = useQuickLoggingWithMacrosState((state) => state.image);
  // Leaves the stored image alone. Closing the camera without a new photo therefore brings the
  // earlier one back.
  const openCamera = () => setCameraIsVisible(true);
  return (
    <View style={[styles.screen, { paddingTop: top + HEADER }]}>
      <GlassBorder borderRadius={24} style={styles.frame}>
        {image ? (
          <>
            <Image
              accessibilityLabel="Photo of your meal"
              contentFit="cover"
              source={{ uri: image.uri }}
              style={styles.photo}
            />
            <TideraButton
              buttonId="QuickMealLog.Photo.Retake"
              containerStyle={styles.retake}
              onPress={openCamera}
              renderLeftComponent={({ style }) => <TideraIcon name="camera-alt" size={20} style={style} />}
              size="small"
              title="Retake"
            />
          </>
        ) : (
          <OpacityButton
            accessibilityLabel="Take a photo"
            buttonId="QuickMealLog.Photo.OpenCamera"
            containerStyle={styles.photo}
            onPress={openCamera}
            style={styles.empty}>
            <TideraIcon color="interactiveTint" name="camera-alt" size={40} />
            <Headline>Take a photo of your meal</Headline>
            <Callout color="secondary" style={styles.text}>
              Or choose one that you took earlier.
            </Callout>
          </OpacityButton>
        )}
      </GlassBorder>
      <Footnote color="tertiary" style={styles.text}>
        Once it is saved, AI finds the food items in your photo. You can review them later.
      </Footnote>
      <SaveMealBar buttonId="QuickMealLog.Photo.SaveLog" disabled={!image} onSave={onSave} />
    </View>
  );
}

/**
 * The frame takes the height that the note and the save bar leave over, and photo or empty state
 * fill it. The retake button is positioned absolutely, so it lies over the photo without shrinking
 * it.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { flex: 1, gap: 12, paddingHorizontal: Layout.padding.screenHorizontal },
  frame: { backgroundColor: colors.background.glass, flex: 1 },
  photo: { flex: 1 },
  retake: { bottom: 12, position: 'absolute', right: 12 },
  empty: { alignItems: 'center', flex: 1, gap: 8, justifyContent: 'center', padding: 24 },
  text: { textAlign: 'center' },
}));
