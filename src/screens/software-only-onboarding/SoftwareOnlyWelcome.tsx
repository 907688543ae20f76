/*
 * Greets the new member with a full-screen picture, the logo, one sentence about the app and a
 * button that starts the onboarding. It holds no state: the press handler comes from the
 * onboarding machine's hook, and the styles are derived from the theme.
 */
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { useOnboardMachineNext } from '@/data/start-up/useOnboardingMachine';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { FullScreenImageBackground } from '@/design-system/media/FullScreenImageBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { TideraText } from '@/design-system/typography/TideraText';
import picture from '@/images/welcome.jpg';

/** The first thing that a new member sees. */
export function SoftwareOnlyWelcome() {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The content is made at least as high as the scroll view, which gives space-between some room
  // to work with: the logo stands at the top and the invitation at the bottom. On a small phone or
  // with large text the same content scrolls instead. The headline may grow by 1.2, from 40 to 48
  // at most. The button's handler comes from a hook called within the markup, so it must not be
  // put behind a condition.
  return (
    <FullScreenImageBackground localSource={picture}>
      <SafeAreaView style={styles.screen}>
        <TideraScrollView
          contentContainerStyle={styles.content}
          makeContentContainerAtLeastSameHeightAsScrollView>
          <LogoTitle forceDark />
          <View style={styles.invitation}>
            <LargeTitle
              accessibilityRole="header"
              fontSize={40}
              maxFontSizeMultiplier={1.2}
              style={styles.claim}>
              <TideraText style={styles.brand}>Tidera</TideraText> is software designed to optimize your
              health.
            </LargeTitle>
            <TideraButton
              buttonId="softwareOnlyWelcome.getStartedButton"
              containerStyle={styles.button}
              onPress={useOnboardMachineNext()}
              renderRightComponent={({ style }) => <TideraIcon name="chevron-right" style={style} />}
              size="large"
              title="Let's get started"
            />
          </View>
        </TideraScrollView>
      </SafeAreaView>
    </FullScreenImageBackground>
  );
}

/**
 * White and the palette's green are taken directly instead of a text colour that changes with the
 * theme, which could become unreadable on the picture.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: { green } }) => ({
  screen: { flex: 1 },
  content: {
    justifyContent: 'space-between',
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: Layout.padding.screenVertical,
  },
  invitation: { gap: 64 },
  // The picture is dark in both themes.
  claim: { color: colors.white, lineHeight: 48 },
  brand: { color: green[100] },
  button: { alignSelf: 'flex-start' },
}));
