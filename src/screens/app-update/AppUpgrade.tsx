/*
 * Tells the member that the app version is no longer supported and offers a single button, which
 * opens the upgrade address. The screen takes no props and has no way to dismiss it or go on.
 */
import { Image, View } from 'react-native';

import { UPGRADE_URL } from '@/constants/app';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title1 } from '@/design-system/typography/Title1';
import blackLogo from '@/images/brand/tidera-logo-primary-black.png';
import whiteLogo from '@/images/brand/tidera-logo-primary-white.png';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { openUrl } from '@/platform/openUrl';

/**
 * Catches a failed opening and reports it, so the press does not end in an unhandled rejection.
 * The member sees no message in that case and can press again.
 */
const openStore = () => openUrl(UPGRADE_URL).catch((error) => sendErrorReport(error, 'AppUpgrade'));

/** Stands in the place of the whole app once the backend no longer takes this version. */
export function AppUpgrade() {
  // Needed beyond the styles: the logo is a fixed image, so the dark theme takes the white one and
  // the light theme the black one.
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <ScrollingScreenContainer
      defaultPadding
      makeContentContainerAtLeastSameHeightAsScrollView
      touchesEdges="both">
      <Image
        accessibilityLabel="Tidera"
        resizeMode="contain"
        source={theme.dark ? whiteLogo : blackLogo}
        style={styles.logo}
      />
      <View style={styles.bottom}>
        <Title1 style={styles.text}>This app version is no longer supported</Title1>
        <Body style={[styles.text, styles.body]}>
          It looks like you&apos;re using an app version we no longer support. Tap the button below to get the
          latest version.
        </Body>
        <TideraButton buttonId="appUpgrade.upgradeButton" onPress={openStore} title="Upgrade App" />
      </View>
    </ScrollingScreenContainer>
  );
}

/**
 * The automatic top margin pushes `bottom` to the lower end of the screen. It has room to do so
 * because the container is made at least as tall as the scroll view.
 */
const createStyles = stylesFromTheme(() => ({
  logo: { alignSelf: 'center', width: 236, height: 38 },
  bottom: { marginTop: 'auto' },
  text: { textAlign: 'center' },
  body: { marginTop: 24, marginBottom: 70 },
}));
