/*
 * Puts the title of a step on one line with an optional text button at its right, such as Skip.
 * The steps share it, so their titles have the same style and the same role as a header for screen
 * readers.
 */
import { View } from 'react-native';

import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

interface StepAction {
  buttonId: string;
  label: string;
  onPress: () => void;
  /**
   * Left out, the action can be pressed. When true, the button is switched off and also gets a
   * paler color.
   */
  disabled?: boolean;
}

/** The question of a step, with a way around it. */
export function StepHeader({ title, rightAction }: { title: string; rightAction?: StepAction }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Without an action an empty box of fixed width takes the button's place, so the title does not
  // run to the edge of the row.
  return (
    <View style={styles.header}>
      <Title3 accessibilityRole="header" style={styles.title}>
        {title}
      </Title3>
      {rightAction ? (
        <InlineTextButton
          buttonId={rightAction.buttonId}
          color={rightAction.disabled ? theme.colors.text.tertiary : undefined}
          enabled={!rightAction.disabled}
          label={rightAction.label}
          onPress={rightAction.onPress}
        />
      ) : (
        <View style={styles.placeholder} />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, minHeight: 32 },
  title: { flex: 1 },
  placeholder: { width: 48 },
}));
