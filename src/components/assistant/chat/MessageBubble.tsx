import { memo } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

import { useOpenLink } from '../useOpenLink';
import { Markdown } from './Markdown';

interface MessageBubbleProps {
  role: string;
  content: string;
  /** It is still being written, and stays plain until then. */
  isStreaming?: boolean;
}

const normalizeBreaks = (text: string) => text.replace(/\r\n?/g, '\n').replace(/[ \t]+\n/g, '\n');
/** The marks of bold and slanted words say nothing until they are drawn as such. */
const withoutMarks = (text: string) => text.replace(/\*{1,2}(?=\S)|(?<=\S)\*{1,2}/g, '').trimEnd();
const hasTable = (text: string) => text.includes('|') && text.includes('---');

/** One text of a chat: the member's in a bubble on the right, the assistant's plainly on the left. */
export const MessageBubble = memo(function MessageBubble({
  role,
  content,
  isStreaming = false,
}: MessageBubbleProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const openLink = useOpenLink();
  if (role === 'user')
    return (
      <View style={styles.bubble}>
        <Markdown color={theme.colors.buttons.filled.text} onLinkPress={openLink} text={content} />
      </View>
    );
  const isAssistant = role === 'assistant';
  return (
    <View style={[styles.plain, isAssistant && hasTable(content) && styles.wide]}>
      {isAssistant && isStreaming ? (
        <TideraText style={styles.streaming}>{withoutMarks(content)}</TideraText>
      ) : (
        <Markdown onLinkPress={openLink} text={isAssistant ? normalizeBreaks(content) : content} />
      )}
    </View>
  );
});

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  bubble: {
    alignSelf: 'flex-end',
    backgroundColor: colors.buttons.filled.background,
    borderRadius: borderRadii.lgxl,
    borderBottomRightRadius: borderRadii.s,
    marginHorizontal: spacing.m,
    maxWidth: '85%',
    paddingHorizontal: spacing.m,
    paddingVertical: 10,
  },
  plain: { alignSelf: 'stretch', paddingHorizontal: spacing.m },
  wide: { paddingHorizontal: spacing.sm },
  streaming: { color: colors.text.primary, fontSize: 16, lineHeight: 22 },
}));
