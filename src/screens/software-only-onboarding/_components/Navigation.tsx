import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  useOnboardMachineCan,
  useOnboardMachineGoBack,
  useOnboardMachineNext,
} from '@/data/start-up/useOnboardingMachine';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

const WIDE = { width: 208 };
/** Large letters need more, or a word would break. */
const NARROW = { flexShrink: 1, minWidth: 145 };

interface NavigationProps extends ViewProps {
  /** In place of one step on. Null as long as there is nothing to submit. */
  onSubmit?: (() => void) | null;
  /** A step that can be skipped has no way back here. */
  onSkip?: () => void;
  nextButtonTitle?: string;
}

/** The buttons at the bottom of a step. They lie over its content. */
export function Navigation({ nextButtonTitle = 'Next', onSkip, onSubmit, ...props }: NavigationProps) {
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const goBack = useOnboardMachineGoBack();
  const goOn = useOnboardMachineNext();
  const hasBackButton = useOnboardMachineCan('BACK') && !onSkip;
  const canGoOn = useOnboardMachineCan('NEXT');
  const style = [hasBackButton || onSkip ? NARROW : WIDE, styles.button];
  return (
    <View {...props} style={[styles.bar, { paddingBottom: bottom + 16 }]}>
      {hasBackButton && (
        <TideraButton
          buttonId="onboardingNavigation.backButton"
          onPress={goBack}
          size="medium"
          style={style}
          title="Back"
          type="tinted"
        />
      )}
      {onSkip && (
        <TideraButton
          buttonId="onboardingNavigation.skipButton"
          onPress={onSkip}
          size="medium"
          style={style}
          title="Skip"
          type="tinted"
        />
      )}
      <TideraButton
        buttonId="onboardingNavigation.nextButton"
        disabled={onSubmit === undefined ? !canGoOn : !onSubmit}
        onPress={onSubmit ?? goOn}
        size="medium"
        style={style}
        title={nextButtonTitle}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  bar: {
    backgroundColor: colors.background.primary + HexOpacity.percent90,
    bottom: 0,
    flexDirection: 'row',
    gap: 12,
    justifyContent: 'center',
    left: 0,
    paddingTop: 16,
    position: 'absolute',
    right: 0,
  },
  // Tinted and disabled buttons let through what lies under them.
  button: { backgroundColor: colors.background.primary, borderRadius: 100 },
}));
