/*
 * Lays out one question of the flow: the heading and the answers scroll together, while the footer
 * with the Next button sits outside the scroll view and so stays in reach however long the list
 * grows. The page keeps no answer itself. Its caller passes the choices as children, decides
 * through disabled when the member may go on, and does the work of the step in onNext.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FlowFooter } from '@/components/programs/FlowFooter';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';

interface QuestionPageProps {
  question: string;
  buttonId: string;
  disabled?: boolean;
  onNext: () => void;
  children: ReactNode;
}

/** A question with so many answers that they scroll. */
export function QuestionPage({ question, buttonId, disabled, onNext, children }: QuestionPageProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Title2 accessibilityRole="header" style={styles.question}>
          {question}
        </Title2>
        {children}
      </TideraScrollView>
      <FlowFooter buttonId={buttonId} disabled={disabled} onPress={onNext} title="Next" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.sm },
  question: { marginVertical: spacing.m, textAlign: 'center' },
}));
