/*
 * Draws a card that explains why notifications matter and offers one button to allow them. What
 * allowing means is up to the owner: the card calls onAllow and neither reads the permission nor
 * decides whether it should be visible.
 */
import { View } from 'react-native';

import { TideraButton } from '@/design-system/buttons/TideraButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';

/** Tells that the phone keeps Tidera's notifications back. */
export function EnableNotificationsCallout({ onAllow }: { onAllow: () => void }) {
  // Styles come from the current theme, so the card's colours follow a change of scheme.
  const styles = createStyles(useTheme());
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Title3>Enable notifications</Title3>
          <Callout color="secondary">
            Enable push notifications to receive important updates from Tidera.
          </Callout>
        </View>
        <TideraIcon color="interactiveTint" name="notifications-active" size={56} />
      </View>
      <TideraButton
        buttonId="settings.enableNotificationsButton"
        onPress={onAllow}
        size="medium"
        title="Allow"
      />
    </View>
  );
}

/**
 * The horizontal margin is part of the card itself, so a parent that already pads its content
 * would inset it twice. The texts take the room left beside the icon.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    backgroundColor: colors.background.positive,
    borderRadius: borderRadii.lg,
    gap: spacing.m,
    marginBottom: spacing.l,
    marginHorizontal: spacing.sm,
    padding: spacing.m,
  },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
}));
