/*
 * Draws a card that invites the member to refer friends and opens the ReferFriend screen when
 * pressed. The theme supplies the colours, spacing and shadow, and in a dark theme also turns on
 * the card's glass look.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { SvgIcon } from '@/design-system/icons/SvgIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { Title3 } from '@/design-system/typography/Title3';
import { useThrottled } from '@/lib/hooks/useThrottled';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

export function ReferralCard() {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The shadow goes on the outer container and the surface on the card inside it. Both have the
  // same corner radius in createStyles, so the shadow follows the card's outline.
  const { lightCardShadow, lightCardSurface } = createCommonCardStyles(theme);
  const navigation = useNavigation<ScreenNavigation>();
  // Goes through useThrottled because push adds another screen on each call, even if the same one
  // is already on top. The event is captured after the push, so it is not sent if navigating
  // throws.
  const open = useThrottled(() => {
    navigation.push('ReferFriend');
    posthogCapture('Referrals - Refer a friend button clicked');
  });
  return (
    <PressableCard
      cardId="referralCard"
      containerStyle={[styles.container, lightCardShadow]}
      glass={theme.dark}
      onPress={open}
      style={[styles.card, lightCardSurface]}>
      <View style={styles.texts}>
        <Title3>Invite friends to Tidera</Title3>
        <Caption1Strong color="secondary">Give friends $25 off their membership</Caption1Strong>
      </View>
      <View style={styles.tile}>
        <SvgIcon.TideraReferralIcon height={44} width={44} />
      </View>
    </PressableCard>
  );
}

/**
 * The texts take the width that is left over, while the tile keeps its 58. Its icon of 44 is
 * centred, which leaves 7 on each side.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  container: { borderRadius: borderRadii.xl },
  card: {
    alignItems: 'center',
    borderRadius: borderRadii.xl,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.m,
  },
  texts: { flex: 1, gap: spacing.xs },
  tile: {
    alignItems: 'center',
    backgroundColor: colors.background.accent,
    borderRadius: borderRadii.lg,
    height: 58,
    justifyContent: 'center',
    width: 58,
  },
}));
