/*
 * Gives TideraButton two colour looks and a loading state. The caller's buttonId becomes the test
 * id and names the instrumented press, while TideraButton itself gets one fixed id. Remaining
 * props are spread after the defaults, so they can replace the size, the title or the disabled
 * state, but not the fixed id or the wrapped onPress.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';

import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import { UIAction } from '@/design-system/press/UIAction';
import { useInstrumentedUIAction } from '@/design-system/press/useInstrumentedUIAction';
import { oncePerTheme } from '@/design-system/theme/oncePerTheme';
import { useTheme } from '@/design-system/theme/useTheme';

const getLooks = oncePerTheme(({ colors: { primary, transparent, white } }) => ({
  main: { default: { backgroundColor: white, textColor: primary } },
  alternate: { default: { backgroundColor: transparent, textColor: white } },
}));

interface OnboardingButtonProps extends TideraButtonProps {
  loading?: boolean;
  /** The look of the less likely choice. */
  alternate?: boolean;
}

/** The prominent button of onboarding pages. All of them report under one element id, and under their own. */
export function OnboardingButton({
  alternate = false,
  buttonId,
  children,
  loading = false,
  onPress,
  ...props
}: OnboardingButtonProps) {
  // The spinner takes its colour from the same look, so it matches the label.
  const looks = getLooks(useTheme())[alternate ? 'alternate' : 'main'];
  return (
    <TideraButton
      buttonConfig={looks}
      disabled={loading}
      size="medium"
      testID={buttonId}
      title="I understand and agree"
      {...props}
      buttonId="onboarding.understandAndAgreeButton"
      onPress={useInstrumentedUIAction(buttonId, UIAction.Press, onPress)}>
      {children}
      {loading && <ActivityIndicator color={looks.default.textColor} size="small" style={styles.spinner} />}
    </TideraButton>
  );
}

/**
 * Outside the layout flow, so the label does not move when loading starts or ends.
 */
const styles = StyleSheet.create({ spinner: { bottom: 0, position: 'absolute', right: 16, top: 0 } });
