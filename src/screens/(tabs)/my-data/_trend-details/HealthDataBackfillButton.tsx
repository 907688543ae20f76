/*
 * Offers a card with a button that takes the member to the health data import in the settings. It
 * appears only if the feature flag is on and the metric can be backfilled; otherwise nothing is
 * rendered. A press navigates twice, with a short pause between, so that the import opens on top
 * of the settings.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import type { TrendMetric } from '@/data/gql/enums';
import { isBackfillableMetric } from '@/data/health/backfillMetrics';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/**
 * The pause, in milliseconds, between opening the settings and opening the import.
 */
const SETTINGS_FIRST_MS = 300;

/** Leads to the import of past months, for trends that it can fill. */
export function HealthDataBackfillButton({ metric }: { metric: TrendMetric }) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const isOn = useFeatureFlag('mobile_historical_health_imports_enabled_internal_20251016');
  // This comes after the hooks, which React needs to run in the same order on every render, also
  // when the card is hidden.
  if (!isOn || !isBackfillableMetric(metric)) return null;

  // The target is nested: the tabs, then the tab 'MoreTab', then its 'Settings' navigator, then
  // the screen itself. Both steps go through the same path and differ only in that last screen.
  const open = (screen: 'SettingsRoot' | 'settings/health-data-import') =>
    navigate('MainTabs', { screen: 'MoreTab', params: { screen: 'Settings', params: { screen } } });
  const openImport = () => {
    // The settings lie below it, where the member comes back to.
    open('SettingsRoot');
    // Were this to follow at once, the first navigation might not have settled yet.
    setTimeout(() => open('settings/health-data-import'), SETTINGS_FIRST_MS);
  };
  return (
    <View style={styles.card}>
      <Headline accessibilityRole="header" color="secondary">
        Import Historical Data
      </Headline>
      <Callout color="tertiary">
        {`Import your health data from ${DevicePlatform.getDeviceHealthAppName()} to get your latest history and trends. You can choose how many months to import.`}
      </Callout>
      <TideraButton
        buttonId="health-data-backfill-navigate"
        containerStyle={styles.button}
        onPress={openImport}
        size="small"
        title="Import Data"
        type="grey"
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  card: {
    backgroundColor: colors.background.glass,
    borderColor: colors.glassDivider,
    borderRadius: borderRadii.lg,
    borderWidth: 1,
    gap: spacing.s,
    margin: spacing.l,
    padding: spacing.m,
  },
  button: { alignSelf: 'flex-start' },
}));
