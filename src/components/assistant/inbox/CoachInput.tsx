/*
 * Draws the field and the send button under a care team thread. The text, the sending flag and the
 * sending itself come from useDraft, which is given the conversation and its messages; this
 * component shows that state and passes edits and presses back. While a message is on its way the
 * field is locked and a spinner takes the icon's place, so the draft cannot change or be sent
 * twice.
 */
import { ActivityIndicator, Keyboard, View } from 'react-native';

import type { ConversationMessage } from '@/data/messaging/Conversation';
import { useDraft } from '@/data/messaging/useDraft';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';

/**
 * Goes to the input as its maxLength, so the limit holds while typing and not first on sending.
 */
const MOST_CHARACTERS = 4000;

interface CoachInputProps {
  conversationId: string;
  /** Those that the member can see. */
  messages: ConversationMessage[];
}

/** Where the member writes to the care team. What could not be sent comes back into the field. */
export function CoachInput({ conversationId, messages }: CoachInputProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { text, setText, isSending, send } = useDraft(conversationId, messages);
  // Spaces and line breaks alone are no message: '  ' trims to '' and the button stays disabled.
  const canSend = Boolean(text.trim()) && !isSending;

  // Turns a rejected send into a toast and never rejects itself, which is why onPress need not
  // wait for it. It leaves the text alone, since that belongs to useDraft.
  const press = async () => {
    Keyboard.dismiss();
    try {
      await send();
    } catch {
      Toast.show({ type: 'error', text1: 'Your message was not sent. Please try again.' });
    }
  };
  return (
    <View style={styles.bar}>
      <BaseTideraTextInput
        accessibilityLabel="Message"
        autoCapitalize="sentences"
        autoCorrect
        editable={!isSending}
        keyboardAppearance={theme.dark ? 'dark' : 'light'}
        maxLength={MOST_CHARACTERS}
        multiline
        onChangeText={setText}
        placeholder="Write a message..."
        placeholderTextColor={theme.colors.text.tertiary}
        spellCheck
        style={styles.input}
        testID="thread.input"
        value={text}
      />
      <OpacityButton
        accessibilityLabel="Send"
        activeOpacity={0.7}
        disabled={!canSend}
        onPress={() => void press()}
        style={[styles.send, !canSend && styles.sendDisabled]}>
        {isSending ? (
          <ActivityIndicator color={theme.colors.text.primary} size="small" />
        ) : (
          <TideraIcon name="send" size={20} style={canSend ? styles.glyph : styles.glyphDisabled} />
        )}
      </OpacityButton>
    </View>
  );
}

/**
 * The button's 44 matches the input's minHeight, so the two line up at one line of text. As the
 * input grows, up to 100, flex-end keeps the button at the bottom.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  bar: {
    alignItems: 'flex-end',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    padding: spacing.sm,
  },
  input: {
    backgroundColor: dark ? colors.overlay : colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lgxl,
    borderWidth: dark ? 0 : 1,
    color: colors.text.primary,
    flex: 1,
    fontSize: 16,
    lineHeight: 22,
    maxHeight: 100,
    minHeight: 44,
    paddingHorizontal: spacing.m,
    paddingVertical: 10,
    textAlignVertical: 'top',
  },
  send: {
    alignItems: 'center',
    backgroundColor: colors.buttons.filled.background,
    borderRadius: 22,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
  sendDisabled: { backgroundColor: colors.background.glass, opacity: 0.6 },
  glyph: { color: colors.buttons.filled.text },
  glyphDisabled: { color: colors.text.tertiary },
}));
