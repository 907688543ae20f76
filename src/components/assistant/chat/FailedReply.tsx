import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

interface FailedReplyProps {
  /** Some of the reply can be read above. */
  hasPart: boolean;
  onRetry: () => void;
}

/** Says that a reply did not come, or not to its end. The question stands above it and can be asked again. */
export function FailedReply({ hasPart, onRetry }: FailedReplyProps) {
  const styles = createStyles(useTheme());
  return (
    <View accessibilityLiveRegion="polite" style={styles.box}>
      <Subhead style={styles.text}>
        {hasPart
          ? 'The connection broke off before the end of this answer.'
          : 'Quorvi could not be reached. Your question is kept.'}
      </Subhead>
      <TideraButton buttonId="quorvi.retry" onPress={onRetry} size="small" title="Try again" type="tinted" />
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  box: {
    alignItems: 'center',
    backgroundColor: colors.background.warning,
    borderRadius: borderRadii.lg,
    flexDirection: 'row',
    gap: spacing.sm,
    marginHorizontal: spacing.m,
    padding: spacing.sm,
  },
  text: { flex: 1 },
}));
