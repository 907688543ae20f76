import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

interface StatusBannerProps {
  icon: TideraIconProps['name'];
  /** An offer is good news; all else warns of something. */
  isOffer?: boolean;
  children: ReactNode;
}

/** A row over the logo. */
export function StatusBanner({ icon, isOffer = false, children }: StatusBannerProps) {
  const styles = createStyles(useTheme());
  return (
    <View accessibilityLiveRegion="polite" style={[styles.row, isOffer && styles.offer]}>
      <TideraIcon color={isOffer ? 'secondary' : 'primary'} name={icon} size={20} />
      {children}
    </View>
  );
}

/** A browser has no status bar, and the logo would touch its edge. */
const LEAST_TOP = 12;

interface BannerHeaderProps {
  banner?: ReactNode;
  /** The logo bar. */
  children: ReactNode;
}

/** A banner, or none, below the phone's status bar and over the logo. */
export function BannerHeader({ banner, children }: BannerHeaderProps) {
  const { top, left, right } = useSafeAreaInsets();
  return (
    <View>
      <View style={{ paddingTop: Math.max(top, LEAST_TOP), paddingLeft: left, paddingRight: right }} />
      {banner}
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.background.warning,
    flexDirection: 'row',
    gap: spacing.s,
    marginBottom: spacing.s,
    minHeight: 40,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.xs,
  },
  offer: { backgroundColor: colors.background.positive },
}));
