/*
 * Shows a full screen with a back header, a centred message and a retry button. It holds no state:
 * the caller supplies the text and the retry action, and leaving goes through the navigator.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { CustomHeader } from '@/design-system/layout/CustomHeader';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

interface TaskLoadErrorProps {
  headerId: string;
  buttonId: string;
  message: string;
  /**
   * Nothing here tracks a running retry, so the button stays as it is until the caller renders
   * something else in place of this screen.
   */
  onRetry: () => void;
}

/** Stands in place of a set-up task that could not be loaded. */
export function TaskLoadError({ headerId, buttonId, message, onRetry }: TaskLoadErrorProps) {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  return (
    <View style={styles.screen}>
      <CustomHeader addTopInset headerId={headerId} onGoBack={goBack} />
      <View style={styles.content}>
        <Body style={styles.text}>{message}</Body>
        <TideraButton
          buttonId={buttonId}
          onPress={onRetry}
          style={styles.button}
          title="Try Again"
          type="tinted"
        />
      </View>
    </View>
  );
}

/**
 * The flex on both screen and content lets the message centre itself in the space left under the
 * header.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  content: { alignItems: 'center', flex: 1, gap: spacing.m, justifyContent: 'center', padding: spacing.l },
  text: { textAlign: 'center' },
  button: { minWidth: 120 },
}));
