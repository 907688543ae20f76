import type { ReactNode } from 'react';
import { Keyboard } from 'react-native';

import type { AskedQuestion } from '@/data/assistant/AskedQuestion';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { BaseTideraTextInput } from '@/design-system/inputs/BaseTideraTextInput';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { useQuestionDraft } from './useQuestionDraft';

const MOST_CHARACTERS = 500;

export interface ChatInputProps {
  /** Without it nothing can be sent yet. */
  authToken: string | null;
  isBusy: boolean;
  /** The chat is on view. */
  isVisible: boolean;
  onSendMessage: (text: string) => void;
  placeholder?: string;
  /** Stands before the text. */
  leadingControl?: ReactNode;
  /** The chat in which the member left a question finds it again under the same one. */
  draftId?: string;
  /** The question that stands in the chat without an answer. */
  unanswered?: AskedQuestion;
  /** Goes on with one that had no answer when the member left. */
  onResume: (question: AskedQuestion) => unknown;
}

/** Where the member writes. The return key begins a new line; only the button sends. */
export function ChatInput({
  authToken,
  isBusy,
  isVisible,
  onSendMessage,
  placeholder,
  leadingControl,
  draftId = 'new',
  unanswered,
  onResume,
}: ChatInputProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { asked, setText, text } = useQuestionDraft(draftId, isVisible, unanswered);
  const canSend = Boolean(text.trim() && authToken) && !isBusy;

  const send = () => {
    if (!canSend) return;
    Keyboard.dismiss();
    if (asked) return void onResume(asked);
    setText('');
    return onSendMessage(text.trim());
  };
  return (
    <GlassBorder borderRadius={24} style={styles.row}>
      {leadingControl}
      <BaseTideraTextInput
        accessibilityLabel="Message"
        autoCapitalize="sentences"
        autoCorrect
        keyboardAppearance={theme.dark ? 'dark' : 'light'}
        maxLength={MOST_CHARACTERS}
        multiline
        onChangeText={setText}
        placeholder={authToken ? placeholder || 'Type your message...' : 'Authenticating...'}
        placeholderTextColor={theme.colors.text.tertiary}
        spellCheck
        style={styles.input}
        testID="quorvi.input"
        value={text}
      />
      <OpacityButton
        accessibilityLabel="Send"
        buttonId="quorvi.send"
        disabled={!canSend}
        hitSlop={4}
        onPress={send}>
        <GlassBorder borderRadius={18} style={[styles.send, !canSend && styles.sendDisabled]}>
          <TideraIcon color={canSend ? 'primary' : 'tertiary'} name="send" size={20} />
        </GlassBorder>
      </OpacityButton>
    </GlassBorder>
  );
}

const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  row: {
    alignItems: 'flex-end',
    backgroundColor: dark ? colors.overlay : colors.background.secondary,
    borderColor: colors.glassDivider,
    borderWidth: dark ? 0 : 1,
    flex: 1,
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 48,
    padding: 5,
    paddingLeft: spacing.m,
  },
  input: {
    alignSelf: 'center',
    color: colors.text.primary,
    flex: 1,
    fontSize: 16,
    lineHeight: 22,
    maxHeight: 100,
    paddingVertical: spacing.s,
  },
  send: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    height: 36,
    justifyContent: 'center',
    width: 36,
  },
  sendDisabled: { opacity: 0.6 },
}));
