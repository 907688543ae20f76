/*
 * Offers a text field for a question to the assistant and a button for earlier conversations. The
 * typed text is local state, while the menu's open state and the assistant's requests live in two
 * shared stores. Sending and opening the history both go through leave, which puts the keyboard
 * and the menu away before it makes the request.
 */
import { selectionAsync } from 'expo-haptics';
import { memo, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';

/**
 * Applies to the raw text, so spaces that are trimmed later count as well.
 */
const MOST_CHARACTERS = 500;

/** Asks the assistant from the menu behind (+). */
export const QuorviEntryPoint = memo(() => {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [text, setText] = useState('');
  const isOpen = useLoggingPopupMenuState((state) => state.isOpen);
  // The component can stay mounted while the menu is closed, so its text would otherwise still be
  // there at the next opening. This also empties the field after a question was sent, because
  // leave closes the menu.
  useEffect(() => {
    if (!isOpen) setText('');
  }, [isOpen]);

  // The request comes last, so the menu is already marked as closed when the assistant store
  // reacts. The haptic's promise isn't awaited, so it can't hold up the rest.
  const leave = (ask: () => void) => {
    void selectionAsync();
    Keyboard.dismiss();
    useLoggingPopupMenuState.getState().close();
    ask();
  };
  // Reads the actions without subscribing, so changes in the assistant store don't render this
  // field again.
  const { requestQuorviChat, requestQuorviHistory } = useAssistantStore.getState();
  // "  eggs? " becomes "eggs?", and a text of spaces becomes empty, which also hides the send
  // button.
  const question = text.trim();
  const send = () => {
    // The keyboard's send key calls this too, even while the button is hidden, so the check for an
    // empty question is needed here.
    if (question) leave(() => requestQuorviChat(question));
  };
  return (
    <View style={styles.section}>
      <GlassBorder borderRadius={24} style={styles.field}>
        <TideraIcon color="interactiveTint" name="auto-awesome" size="small" />
        <BaseTideraTextInput
          accessibilityLabel="Ask Quorvi"
          keyboardAppearance={theme.dark ? 'dark' : 'light'}
          maxLength={MOST_CHARACTERS}
          onChangeText={setText}
          onSubmitEditing={send}
          placeholder="Ask Quorvi"
          placeholderTextColor={theme.colors.text.tertiary}
          returnKeyType="send"
          style={styles.input}
          testID="LoggingPopupMenu.quorviPrompt"
          value={text}
        />
        {question !== '' && (
          <IconOpacityButton
            accessibilityLabel="Send to Quorvi"
            buttonId="LoggingPopupMenu.quorvi.submit"
            hitSlop={6}
            iconProps={{ size: 20, style: styles.sendGlyph }}
            name="arrow-upward"
            onPress={send}
            style={styles.send}
          />
        )}
      </GlassBorder>
      <IconOpacityButton
        accessibilityLabel="Open Quorvi recent conversations"
        buttonId="LoggingPopupMenu.quorvi.history"
        iconProps={{ size: 22 }}
        name="notes"
        onPress={() => leave(requestQuorviHistory)}
        style={styles.history}
      />
    </View>
  );
});

/**
 * The section is as wide as the menu in MenuContents, 0.95 of the screen, so change both together.
 * The send button of 36 leaves 6 above and below in a field of 48, matching paddingRight. With
 * minWidth: 0 the input can shrink to make room for that button.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  section: {
    alignItems: 'center',
    borderBottomColor: colors.glassDivider,
    borderBottomWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    paddingBottom: spacing.sm,
    paddingHorizontal: spacing.m,
    paddingTop: spacing.m,
    width: Layout.screen.width * 0.95,
  },
  field: {
    alignItems: 'center',
    backgroundColor: dark ? colors.overlay : colors.background.secondary,
    borderColor: colors.glassDivider,
    borderWidth: dark ? 0 : 1,
    flex: 1,
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 48,
    paddingLeft: spacing.m,
    paddingRight: 6,
  },
  input: { color: colors.text.primary, flex: 1, fontSize: 17, minWidth: 0, paddingVertical: spacing.s },
  send: {
    alignItems: 'center',
    backgroundColor: colors.buttons.filled.background,
    borderRadius: 18,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
  sendGlyph: { color: colors.buttons.filled.text },
  history: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: 24,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
}));
