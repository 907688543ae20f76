/*
 * Lays out a link about turning the notifications off and, where wanted, a button that opens the
 * post in the library. It keeps no state and does no navigation; both presses go straight to the
 * callbacks it is given.
 */
import { View } from 'react-native';

import { Layout } from '@/constants/Layout';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

interface ModalControlsProps {
  /**
   * Runs when the link is pressed. Nothing is switched off in here; the caller decides what
   * follows.
   */
  setDontShowAgain: () => void;
  /**
   * Without it the button is left out and the link stands alone.
   */
  onNavigate?: () => void;
}

/** What a member can do with a piece of news beside reading it. */
export function ModalControls({ onNavigate, setDontShowAgain }: ModalControlsProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      <OpacityButton
        accessibilityRole="link"
        buttonId="whats-new-turn-off"
        containerStyle={styles.link}
        onPress={setDontShowAgain}>
        <Callout color="secondary" maxFontSizeMultiplier={1.2} style={styles.linkText}>
          How to turn off these notifications
        </Callout>
      </OpacityButton>
      {onNavigate && (
        <TideraButton
          buttonId="whats-new-open-in-library"
          onPress={onNavigate}
          size="small"
          title="Open in library"
        />
      )}
    </View>
  );
}

/**
 * The link may shrink, so its text wraps on a narrow screen and does not push the button out of
 * the row.
 */
const createStyles = stylesFromTheme(() => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingVertical: Layout.padding.cardVertical,
  },
  link: { flexShrink: 1, marginRight: 8 },
  linkText: { textDecorationLine: 'underline' },
}));
