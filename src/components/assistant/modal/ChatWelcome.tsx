/*
 * Greets the member in an empty chat with a centred heading, a line of help and a row of suggested
 * questions. It keeps no state: the questions, their loading flag and the tap handler come from
 * the parent and go on to the pills as they are.
 */
import { View } from 'react-native';

import { SuggestionsPills } from '@/components/assistant/cards/SuggestionsPills';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title2 } from '@/design-system/typography/Title2';

/**
 * The whole object is spread into SuggestionsPills, so a field added or renamed here must also be
 * a prop of that component.
 */
interface ChatWelcomeProps {
  suggestions: string[];
  isLoading: boolean;
  /**
   * Receives the text of the tapped suggestion; sending it is left to the parent.
   */
  onSuggestionTap: (suggestion: string) => void;
}

/** An empty chat: what the assistant is for, and questions to begin with. */
export function ChatWelcome(starters: ChatWelcomeProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.welcome}>
      <View style={styles.texts}>
        <Title2 accessibilityRole="header" style={styles.text}>
          How can I help?
        </Title2>
        <Callout color="secondary" style={styles.text}>
          Ask about your glucose, your meals or your sleep, or tell me what you ate.
        </Callout>
      </View>
      <SuggestionsPills {...starters} loadingMessage="Looking at your day..." />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  welcome: { gap: spacing.l, paddingHorizontal: spacing.m },
  texts: { gap: spacing.s, paddingHorizontal: spacing.m },
  text: { textAlign: 'center' },
}));
