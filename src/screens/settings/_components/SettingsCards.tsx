import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { isOffered } from '../_utils/settingsItems';
import { ReferralCard } from './ReferralCard';
import type { SearchFilterProps } from './SettingsSection';

/** What Tidera offers its members, above the settings. */
export function SettingsCards({ searchFilter }: SearchFilterProps) {
  const styles = createStyles(useTheme());
  const showRefer = isOffered('refer-friend') && (!searchFilter || searchFilter.has('refer-friend'));
  if (!showRefer) return null;
  return (
    <View style={styles.cards}>
      <ReferralCard />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  cards: { gap: spacing.sm, marginBottom: spacing.xl, marginHorizontal: spacing.sm },
}));
