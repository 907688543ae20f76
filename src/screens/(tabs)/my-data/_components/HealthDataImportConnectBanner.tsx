/*
 * Shows a one-line card that opens the connect screen for the phone's health store, with a close
 * button beside it. Two sources decide whether it appears: a persisted flag, which the close
 * button sets, and the shared health state. Either one is enough to hide the card. Pressing the
 * card sets no flag here, so it stays until the health state changes.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { displayConnectToHealthScreen } from '@/data/health/healthPermissionsModal';
import { useHealth } from '@/data/health/useHealth';
import { CardCloseButton } from '@/design-system/buttons/CardCloseButton';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { getDeviceHealthAppIconSVG } from '@/design-system/icons/getDeviceHealthAppIconSVG';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { usePulse } from '@/design-system/layout/usePulse';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * A component of its own, so that the pulse hook is mounted only while the card is shown; the
 * banner itself could not call it after an early return.
 */
function PulsingArrow() {
  const large = { opacity: 1, transform: [{ scale: 1.05 }] };
  // The arrow swings between 70% opacity at its normal size and full opacity at 5% larger.
  const style = usePulse({ opacity: 0.7, transform: [{ scale: 1 }] }, large, 1500);
  return (
    <Animated.View style={style}>
      <TideraIcon color="secondary" name="arrow-forward" size={20} />
    </Animated.View>
  );
}

/** Invites the member to connect the phone's health store, until they have seen what that means or want no more of it. */
export function HealthDataImportConnectBanner() {
  const styles = createStyles(useTheme());
  // The dismissal is stored under this key, so renaming it would bring the banner back for members
  // who had closed it.
  const [isDismissed, setIsDismissed] = usePersistedBoolean('healthConnectBannerDismissed');
  const isKnown = useHealth((state) => state.healthPermissionsGiven || state.healthModalShown);
  // Must stay below the hooks above, since React needs the same hooks in the same order on each
  // render.
  if (isDismissed || isKnown) return null;
  const dismiss = () => {
    posthogCapture('Health - Connect to Health banner dismissed');
    setIsDismissed(true);
  };
  // The close button is a sibling of the pressable area and not inside it, so closing the card
  // does not open the connect screen as well.
  return (
    <View style={styles.card}>
      <OpacityButton
        buttonId="healthConnect.connect"
        containerStyle={styles.area}
        onPress={() => displayConnectToHealthScreen('card')}
        style={styles.row}>
        {getDeviceHealthAppIconSVG({ size: 30 })}
        <Callout
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.2}
          minimumFontScale={0.7}
          numberOfLines={1}
          style={styles.title}>
          {`Connect to ${DevicePlatform.getDeviceHealthAppName()}`}
        </Callout>
        <PulsingArrow />
      </OpacityButton>
      <CardCloseButton buttonId="healthConnect.dismiss" onPress={dismiss} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    minHeight: 48,
    paddingHorizontal: spacing.sm,
  },
  area: { flex: 1 },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, minHeight: 44 },
  title: { flex: 1 },
}));
