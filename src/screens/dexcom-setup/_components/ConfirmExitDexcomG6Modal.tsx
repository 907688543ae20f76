/*
 * Shows a bottom sheet that asks whether the member really wants to leave the set-up. It keeps no
 * state: the parent controls visibility, and each way out calls one of two callbacks. Tapping the
 * backdrop or swiping the sheet away counts as going on, so only the exit button leaves.
 */
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { BottomSheetModal } from '@/design-system/sheets/BottomSheetModal';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

interface ConfirmExitProps {
  /**
   * Nothing in this component changes it, so the parent has to turn it false in answer to either
   * callback.
   */
  visible: boolean;
  onContinue: () => void;
  onExitSetup: () => void;
}

const MESSAGE =
  'This setup is required to use Dexcom sensors in Tidera. \n\n To return, visit account settings.';
/**
 * Clears the tinted button's default background, so that exiting looks less prominent than
 * completing. Kept at module level, it is the same object on each render.
 */
const SEE_THROUGH = { default: { backgroundColor: 'transparent' } };

/** Asks before the set-up is left unfinished. */
export function ConfirmExitDexcomG6Modal({ onContinue, onExitSetup, visible }: ConfirmExitProps) {
  const styles = createStyles(useTheme());
  return (
    <BottomSheetModal
      defaultPadding
      isVisible={visible}
      onBackdropPress={onContinue}
      onSwipeComplete={onContinue}>
      <View style={styles.content} testID="exit-dexcom-modal-screen">
        <Title3 accessibilityRole="header" style={styles.text}>
          Are you sure?
        </Title3>
        <Body color="secondary" style={styles.text}>
          {MESSAGE}
        </Body>
        <TideraButton
          buttonId="ConfirmExitDexcomModal.completeSetupButton"
          onPress={onContinue}
          title="Complete setup"
          type="white"
        />
        <TideraButton
          buttonConfig={SEE_THROUGH}
          buttonId="ConfirmExitDexcomModal.exitSetupButton"
          glass={false}
          onPress={onExitSetup}
          size="small"
          title="Exit Setup"
          type="tinted"
        />
      </View>
    </BottomSheetModal>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m },
  text: { textAlign: 'center' },
}));
