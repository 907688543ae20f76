/*
 * Shows a card that advertises gifts and opens the gift card web view when pressed. Its look
 * depends on the theme, with a translucent fill and, in the light scheme, a backing of the same
 * colour.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { createCommonCardStyles } from '@/design-system/cards/createCommonCardStyles';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { useThrottled } from '@/lib/hooks/useThrottled';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { ScreenNavigation } from '@/navigation/core/routes';

export function GiftCardsBanner() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const navigation = useNavigation<ScreenNavigation>();
  // Throttling wraps the event and the navigation together, so a press that is held back neither
  // counts as a click nor pushes a second screen.
  const open = useThrottled(() => {
    posthogCapture('Gift Cards - banner clicked');
    navigation.push('GiftCardsWebView');
  });
  return (
    <PressableCard
      cardId="giftcards"
      containerStyle={[styles.container, createCommonCardStyles(theme).lightCardShadow]}
      defaultPadding
      onPress={open}
      style={styles.card}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Title3 style={styles.title}>Gift Tidera</Title3>
          <Caption1Strong style={styles.title}>Give someone else the magic moments</Caption1Strong>
        </View>
        <TideraText aria-hidden fontSize={48}>
          📦
        </TideraText>
      </View>
    </PressableCard>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, dark }) => {
  // Opacity is added by appending to the colour string, which works just for a colour written as
  // six hex digits; an rgb() value or a name would give an invalid colour.
  const fill = colors.buttons.filled.background + HexOpacity.percent60;
  // In the dark scheme the spread adds nothing, and the container keeps no background of its own.
  return {
    container: { borderRadius: borderRadii.xl, ...(!dark && { backgroundColor: fill }) },
    card: { backgroundColor: fill },
    row: { alignItems: 'center', flexDirection: 'row' },
    texts: { flex: 1 },
    title: { color: colors.buttons.filled.text },
  };
});
