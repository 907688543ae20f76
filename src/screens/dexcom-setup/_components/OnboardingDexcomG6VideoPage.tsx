/*
 * Shows one film of the set-up in a player that fills the page below the header. The buttons are
 * built first and handed to the player as its bottom controls, so they appear with the film rather
 * than in a layout of their own. Going on is left to the caller's callbacks, and the start of
 * playback is reported to analytics.
 */
import { StyleSheet, View } from 'react-native';

import { createSharedThemedStyles } from '@/components/onboarding-pages/createSharedThemedStyles';
import { OnboardingButton } from '@/components/onboarding-pages/OnboardingButton';
import { VideoPlayer } from '@/components/video/VideoPlayer';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { Separator } from '@/design-system/layout/Separator';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface VideoPageProps {
  videoId: string;
  videoUrl: string;
  title: string;
  onNext: () => void;
  nextTitle?: string;
  /**
   * The second button needs both this title and its callback. With only one of them it is left
   * out.
   */
  secondaryButtonTitle?: string;
  onSecondaryButtonTap?: () => void;
}

/** A film on one step of the set-up, with the way on under its controls. */
export function OnboardingDexcomG6VideoPage({
  nextTitle = 'Next Step',
  onNext,
  onSecondaryButtonTap,
  secondaryButtonTitle,
  title,
  videoId,
  videoUrl,
}: VideoPageProps) {
  const shared = createSharedThemedStyles(useTheme());
  // Moves the page down by the height of the header, so that the header does not cover the top of
  // the film.
  const marginTop = useHeaderHeightPatched();
  // Also decides on the layout: without a second button, the remaining one is centred in the row.
  const hasSecondButton = Boolean(secondaryButtonTitle && onSecondaryButtonTap);
  const buttons = (
    <>
      <Separator />
      <View style={[shared.buttonRow, !hasSecondButton && styles.alone]}>
        {hasSecondButton && (
          <OnboardingButton
            alternate
            borderRadius={16}
            buttonId="onboardingDexcomVideoPage.secondaryButton"
            onPress={onSecondaryButtonTap}
            title={secondaryButtonTitle}
          />
        )}
        <OnboardingButton
          borderRadius={16}
          buttonId="onboardingDexcomVideoPage.nextButton"
          onPress={onNext}
          textStyle={styles.next}
          title={nextTitle}
        />
      </View>
    </>
  );
  // The event carries the id as well as the address, so a film can still be recognised by its id
  // if its address changes.
  return (
    <View style={[styles.page, { marginTop }]}>
      <VideoPlayer
        BottomControlsComponent={buttons}
        fit="cover"
        onStateChangedToPlay={() =>
          posthogCapture('Dexcom setup - played video', { id: videoId, url: videoUrl })
        }
        title={title}
        url={videoUrl}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  alone: { justifyContent: 'center' },
  next: { color: 'black' },
});
