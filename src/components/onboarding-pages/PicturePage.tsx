import type { ReactNode } from 'react';
import { type ImageRequireSource, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TimezoneChecker } from '@/data/user/TimezoneChecker';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { logger } from '@/lib/instrumentation/logger';

interface PicturePageProps {
  picture: ImageRequireSource;
  darkenOpacity: number;
  buttonTitle: string;
  /** Goes on once that is stored which must not be asked again. */
  onPress: () => Promise<void>;
  children: ReactNode;
}

/** A text at the lower end of a picture, and the one way on. */
export function PicturePage({ picture, darkenOpacity, buttonTitle, onPress, children }: PicturePageProps) {
  const styles = createStyles(useTheme());
  const press = () =>
    onPress().catch((error: unknown) => {
      logger.error('[PicturePage] Could not go on', { error });
      Toast.show({ type: 'error', text1: 'Your answer could not be saved', text2: 'Please try again.' });
    });
  return (
    <FullScreenImageBackground darkenOpacity={darkenOpacity} localSource={picture}>
      <TimezoneChecker />
      <SafeAreaView style={styles.screen} testID="Disclaimer-screen">
        <View style={styles.logo}>
          <LogoTitle forceDark />
        </View>
        <TideraScrollView
          contentContainerStyle={styles.message}
          makeContentContainerAtLeastSameHeightAsScrollView>
          {children}
        </TideraScrollView>
        <View style={styles.button}>
          <TideraButton
            buttonId="disclaimer.iUnderstandButton"
            maxFontSizeMultiplier={1.2}
            onPress={() => void press()}
            testID="i-understand-button"
            title={buttonTitle}
          />
        </View>
      </SafeAreaView>
    </FullScreenImageBackground>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  logo: { alignItems: 'center', marginTop: 50 },
  message: { justifyContent: 'flex-end', paddingHorizontal: spacing.l, paddingVertical: spacing.xl },
  button: { margin: 16, marginBottom: 40 },
}));
