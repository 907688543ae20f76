/*
 * Shows a centred message with a single button that returns to the previous screen. It reads no
 * route parameters, so every unknown link gets the same text.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title } from '@/design-system/typography/older/Title';

/** Tells that a link leads nowhere. */
export function NotFoundScreen() {
  const navigation = useNavigation();
  // The background is the one style here that depends on the theme, so it is added at render time.
  const { background } = useTheme().colors;
  useNewScreenHeaderStyle('Not Found');
  return (
    <TideraContentView defaultPadding style={[styles.screen, { backgroundColor: background.primary }]}>
      <Title style={styles.text}>The URL could not be found</Title>
      <TideraButton
        buttonId="NotFound.goBackButton"
        onPress={navigation.goBack}
        size="medium"
        title="Go back"
      />
    </TideraContentView>
  );
}

/**
 * Holds no theme values and can therefore be created once, outside the component.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  text: { textAlign: 'center' },
});
