/*
 * Shows the looping film behind the logo, the headline and two buttons. It has no logic of its own
 * for the presses and passes them to its caller. Focus drives the film and asset loading decides
 * when the pictures appear, while the headline and the buttons are there from the first render.
 */
import { useIsFocused } from '@react-navigation/native';
import { useAssets } from 'expo-asset';
import { Image, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { palette } from '@/design-system/theme/palette';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';
import logo from '@/images/brand/tidera-logo-primary-white.png';
import film from '@/images/welcome.mp4';
import { testProperties } from '@/lib/testProperties';
import { LoopingVideo } from '@/platform/LoopingVideo';

interface Props {
  onLoginPress: () => void;
  onLearnMorePress: () => void;
}

/** What a visitor sees first. */
export function WelcomeView({ onLoginPress, onLearnMorePress }: Props) {
  const styles = createStyles(useTheme());
  // Turns false when another screen takes the focus, so the film does not go on playing beneath
  // it.
  const isShown = useIsFocused();
  // Undefined until both assets are loaded, so film and logo wait for each other. The logo's box
  // is drawn regardless, which keeps the headline in place when the picture arrives.
  const [assets] = useAssets([film, logo]);

  return (
    <View style={styles.screen} {...testProperties('Welcome-screen')}>
      {assets && <LoopingVideo isPlaying={isShown} source={film} />}
      <View style={styles.middle}>
        <View style={styles.logo}>
          {assets && (
            <Image
              accessibilityLabel="Tidera"
              resizeMode="contain"
              source={logo}
              style={styles.picture}
              {...testProperties('logo-image')}
            />
          )}
        </View>
        <Title3 accessibilityRole="header" style={styles.text}>
          Live healthier, longer
        </Title3>
      </View>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.buttons}>
        <TideraButton buttonId="Welcome.login" onPress={onLoginPress} size="medium" title="Sign In" />
        <TideraButton
          buttonId="Welcome.learnMore"
          onPress={onLearnMorePress}
          size="medium"
          title="Learn More"
          type="tinted"
        />
      </SafeAreaView>
    </View>
  );
}

/**
 * The headline's colour is made by joining two strings, so colors.white has to be a six-digit hex
 * value for the opacity digits to fit behind it. The picture fills the fixed logo box, and its
 * contain mode keeps the proportions.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  // The film is dark in both themes, and so is what is seen before it.
  screen: { flex: 1, backgroundColor: palette.gray[900] },
  middle: { flex: 1, alignItems: 'center', gap: spacing.m, justifyContent: 'center' },
  logo: { width: 236, height: 38 },
  picture: { width: '100%', height: '100%' },
  text: { color: colors.white + HexOpacity.percent80 },
  buttons: { gap: spacing.s, padding: spacing.l },
}));
