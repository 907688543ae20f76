import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';

interface ScreenNoticeProps {
  /** What is the case: "No meals yet", "The meals could not be loaded". */
  title: string;
  /** One sentence that says what to do next. */
  message: string;
  button?: { buttonId: string; title: string; onPress: () => void; disabled?: boolean };
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands where a screen has nothing to show, because there is nothing yet or because loading failed.
 * After a failure, what was loaded before stays on show instead.
 */
export function ScreenNotice({ title, message, button, style }: ScreenNoticeProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={[styles.notice, style]}>
      <Title3 accessibilityRole="header" style={styles.text}>
        {title}
      </Title3>
      <Callout color="secondary" style={styles.text}>
        {message}
      </Callout>
      {button && <TideraButton {...button} size="medium" style={styles.button} type="tinted" />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  notice: {
    alignItems: 'center',
    gap: spacing.s,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.xxl,
  },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.m },
}));
