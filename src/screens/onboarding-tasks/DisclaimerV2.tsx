import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { DisclaimerMessage } from '@/components/legal/DisclaimerMessage';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useSession } from '@/data/session/useSession';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import picture from '@/images/onboarding/onboarding-disclaimer.jpg';
import { logger } from '@/lib/instrumentation/logger';

/** What Tidera is not for. It closes only once the member agrees. */
export function DisclaimerV2() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const accept = async () => {
    try {
      trackOnboardingEvent('Disclaimer Accepted');
      await useSession.getState().disclaimSession(true);
      goBack();
    } catch (error) {
      logger.error('[DisclaimerV2] Error disclaiming session', { error });
      Toast.show({
        type: 'error',
        text1: 'Could not accept disclaimer',
        text2: 'There was an issue disclaiming the session. Please try again later.',
      });
    }
  };
  return (
    <FullScreenImageBackground darkenOpacity={0.6} localSource={picture}>
      <SafeAreaView style={styles.screen} testID="Disclaimer-screen">
        <View style={styles.logo}>
          <LogoTitle forceDark />
        </View>
        <TideraScrollView
          contentContainerStyle={styles.message}
          makeContentContainerAtLeastSameHeightAsScrollView>
          <DisclaimerMessage forceDark />
        </TideraScrollView>
        <View style={styles.button}>
          <TideraButton
            buttonId="disclaimerV2.iUnderstandButton"
            maxFontSizeMultiplier={1.2}
            onPress={() => void accept()}
            size="large"
            testID="i-understand-button"
            title="I understand and agree"
          />
        </View>
      </SafeAreaView>
    </FullScreenImageBackground>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  logo: { alignItems: 'center', marginTop: 50 },
  message: { justifyContent: 'center', padding: spacing.l },
  button: { margin: 16, marginBottom: 40 },
}));
