import { type StyleProp, View, type ViewStyle } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';

interface ScreenNoticeProps {
  /** What is the case: "No meals yet", "The meals could not be loaded". */
  title: string;
  /** One sentence that says what to do next. */
  message?: string;
  button?: { buttonId: string; title: string; onPress: () => void; disabled?: boolean };
  /** Takes little room, for a card or a part of a screen. */
  isSmall?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Stands where a screen has nothing to show, because there is nothing yet or because loading failed.
 * After a failure, what was loaded before stays on show instead.
 */
export function ScreenNotice({ title, message, button, isSmall = false, style }: ScreenNoticeProps) {
  const styles = createStyles(useTheme());
  const Title = isSmall ? Headline : Title3;
  return (
    <View style={[styles.notice, isSmall && styles.small, style]}>
      <Title accessibilityRole="header" style={styles.text}>
        {title}
      </Title>
      {message && (
        <Callout color="secondary" style={styles.text}>
          {message}
        </Callout>
      )}
      {button && (
        <TideraButton
          {...button}
          size={isSmall ? 'small' : 'medium'}
          style={!isSmall && styles.button}
          type="tinted"
        />
      )}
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
  small: { paddingHorizontal: spacing.m, paddingVertical: spacing.m },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.m },
}));
