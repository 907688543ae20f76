/*
 * Draws a centred heading, marked as a header for screen readers, with an optional line below it.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';

/**
 * An empty subtitle counts as none. The double negation matters: a bare empty string would end up
 * as a child of the View, and React Native wants strings inside a Text.
 */
export function QuestionTitle({ title, subtitle }: { title: string; subtitle?: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.heading}>
      <Title2 accessibilityRole="header" style={styles.centred}>
        {title}
      </Title2>
      {!!subtitle && (
        <Body color="secondary" style={styles.centred}>
          {subtitle}
        </Body>
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  heading: { gap: spacing.s, marginBottom: spacing.l },
  centred: { textAlign: 'center' },
}));
