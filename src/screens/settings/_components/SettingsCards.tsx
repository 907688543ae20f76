import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

import { isOffered, type SettingId } from '../_utils/settingsItems';
import { GiftCardsBanner } from './GiftCardsBanner';
import { ReferralCard } from './ReferralCard';
import type { SearchFilterProps } from './SettingsSection';

/** What Tidera offers its members, above the settings. */
export function SettingsCards({ searchFilter }: SearchFilterProps) {
  const styles = createStyles(useTheme());
  const hidesGiftCards = Boolean(useFeatureFlag('mobile_hide_gift_cards_20260317'));
  const shows = (id: SettingId) => isOffered(id) && (!searchFilter || searchFilter.has(id));
  const showRefer = shows('refer-friend');
  const showGift = !hidesGiftCards && shows('gift-cards');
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
