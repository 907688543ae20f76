/*
 * Shows the referral and gift card offers above the settings, each as long as its id is in the
 * search filter. They thus answer to the search like the rows below them.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { GiftCardsBanner } from './GiftCardsBanner';
import { ReferralCard } from './ReferralCard';
import type { SearchFilterProps } from './SettingsSection';

/** What Tidera offers its members, above the settings. */
export function SettingsCards({ searchFilter }: SearchFilterProps) {
  const styles = createStyles(useTheme());
  const showRefer = searchFilter.has('refer-friend');
  const showGift = searchFilter.has('gift-cards');
  // An empty View would still take up its bottom margin and leave a gap.
  if (!showRefer && !showGift) return null;
  return (
    <View style={styles.cards}>
      {showRefer && <ReferralCard />}
      {showGift && <GiftCardsBanner />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  cards: { gap: spacing.sm, marginBottom: spacing.xl, marginHorizontal: spacing.sm },
}));
