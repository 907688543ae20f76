/*
 * Draws what remains after a failure: a sentence, a button that reloads the app and one that opens
 * the support chat. ErrorBoundary puts it in the place of GraphQLProvider and all within, so their
 * contexts cannot be used here. scripts/walkPhone.mjs knows a failed screen by the exact sentence,
 * so the two texts have to change together.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, StyleSheet, Text } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { SupportChat } from '@/components/support-chat/SupportChat';
import { Layout } from '@/constants/Layout';
import { openHelpScoutBeacon } from '@/data/support-chat/helpScout';
import { ThemeDark } from '@/design-system/theme/ThemeDark';
import { createTypographyStyles } from '@/design-system/typography/createTypographyStyles';

import { reloadApp } from './reloadApp';

/**
 * Read from the theme object when the module loads, not through a hook, so these styles need no
 * context.
 */
const { colors } = ThemeDark;
const { background, buttons } = colors;
const text = createTypographyStyles(ThemeDark);

/** Always dark, and drawn without the app's own parts: one of them may be what has failed. */
export const ErrorScreen = () => (
  <SafeAreaView edges={['top']} style={styles.screen}>
    <Pressable
      accessibilityLabel="Help"
      accessibilityRole="button"
      hitSlop={8}
      onPress={() => void openHelpScoutBeacon()}
      style={styles.help}>
      <MaterialIcons color={colors.text.primary} name="help" size={24} />
    </Pressable>
    <Text style={[text.title3, styles.message]}>Oops... Looks like something went wrong.</Text>
    <Pressable accessibilityRole="button" onPress={reloadApp} style={styles.button}>
      <Text style={[text.headline, styles.title]}>Try again</Text>
    </Pressable>
    <SupportChat />
  </SafeAreaView>
);

/**
 * The help button is taken out of the flow, which keeps message and button centred. Its icon of 24
 * with a padding of 4 on both sides makes 32, so a radius of 16 gives a circle.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    justifyContent: 'center',
    backgroundColor: background.primary,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: Layout.padding.screenVertical,
  },
  help: {
    position: 'absolute',
    top: 52,
    right: Layout.padding.screenHorizontal,
    borderRadius: 16,
    padding: 4,
  },
  message: { marginBottom: 40, textAlign: 'center' },
  button: { backgroundColor: buttons.filled.background, borderRadius: 12, minHeight: 44, padding: 10 },
  title: { color: buttons.filled.text, textAlign: 'center' },
});
