/*
 * Lays out a full-screen picture with a logo at the top, scrolling content in the middle and a
 * single button beneath. A press runs the caller's asynchronous onPress, and moving on is left to
 * that callback; a rejection ends in a log entry and a toast. The button sits outside the scroll
 * view, so long content scrolls behind its own edge instead of pushing the button away.
 */
import type { ReactNode } from 'react';
import { type ImageRequireSource, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { AlwaysDark } from '@/design-system/theme/AlwaysDark';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

interface PicturePageProps {
  picture: ImageRequireSource;
  darkenOpacity: number;
  buttonId?: string;
  buttonTitle: string;
  /** Stands in the middle, not at the lower end. */
  isCentered?: boolean;
  /** Goes on once that is stored which must not be asked again. */
  onPress: () => Promise<void>;
  children: ReactNode;
}

/** A text on a dark picture, and the one way on. */
export function PicturePage({
  picture,
  darkenOpacity,
  buttonId = 'disclaimer.iUnderstandButton',
  buttonTitle,
  isCentered = false,
  onPress,
  children,
}: PicturePageProps) {
  const styles = createStyles(useTheme());
  // The rejection has to be caught here: the button discards the promise with `void`, so a failure
  // would otherwise surface only as an unhandled rejection and the member would see nothing.
  const press = () =>
    onPress().catch((error: unknown) => {
      logger.error('[PicturePage] Could not go on', { error });
      Toast.show({ type: 'error', text1: 'Your answer could not be saved', text2: 'Please try again.' });
    });
  return (
    <AlwaysDark>
      <FullScreenImageBackground darkenOpacity={darkenOpacity} localSource={picture}>
        <SafeAreaView style={styles.screen} testID="Disclaimer-screen">
          <View style={styles.logo}>
            <LogoTitle forceDark />
          </View>
          <TideraScrollView
            contentContainerStyle={isCentered ? styles.centered : styles.message}
            makeContentContainerAtLeastSameHeightAsScrollView>
            {children}
          </TideraScrollView>
          <View style={styles.button}>
            <TideraButton
              buttonId={buttonId}
              maxFontSizeMultiplier={1.2}
              onPress={() => void press()}
              testID="i-understand-button"
              title={buttonTitle}
            />
          </View>
        </SafeAreaView>
      </FullScreenImageBackground>
    </AlwaysDark>
  );
}

/**
 * Made from the theme outside AlwaysDark, so these styles should take only spacing from it. A
 * colour read here would not follow the forced dark theme.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  logo: { alignItems: 'center', marginTop: 50 },
  message: { justifyContent: 'flex-end', paddingHorizontal: spacing.l, paddingVertical: spacing.xl },
  centered: { justifyContent: 'center', padding: spacing.l },
  button: { margin: 16, marginBottom: 40 },
}));
