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
  const ground = [hasBackButton || onSkip ? NARROW : WIDE, styles.ground];
  return (
    <View {...props} style={[styles.bar, { paddingBottom: bottom + 16 }]}>
      {hasBackButton && (
        <View style={ground}>
          <TideraButton
            buttonId="onboardingNavigation.backButton"
            onPress={goBack}
            size="medium"
            title="Back"
            type="tinted"
          />
        </View>
      )}
      {onSkip && (
        <View style={ground}>
          <TideraButton
            buttonId="onboardingNavigation.skipButton"
            onPress={onSkip}
            size="medium"
            title="Skip"
            type="tinted"
          />
        </View>
      )}
      <View style={ground}>
        <TideraButton
          buttonId="onboardingNavigation.nextButton"
          disabled={onSubmit === undefined ? !canGoOn : !onSubmit}
          onPress={onSubmit ?? goOn}
          size="medium"
          title={nextButtonTitle}
        />
      </View>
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
  ground: { backgroundColor: colors.background.primary, borderRadius: 100 },
}));
