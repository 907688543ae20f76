/*
 * Loads the member and hands them to the settings list, with a spinner or an error view until
 * there is data. Route params are passed on to the list as they come. The error view can be pulled
 * to load again.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useGetMe } from '@/data/user/useGetMe';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { BackendErrorsWithPullToRefresh } from '@/design-system/layout/BackendErrorsWithPullToRefresh';
import { SpinnerContainer } from '@/design-system/layout/SpinnerContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { performanceMeasure } from '@/lib/instrumentation/performanceHelper';
import type { RouteOf } from '@/navigation/core/routes';

import { SettingsRenderer } from './_components/SettingsRenderer';

/** All settings, with a search over them. */
export function SettingsRoot() {
  const { params } = useRoute<RouteOf<'SettingsRoot'>>();
  const styles = createStyles(useTheme());
  const { data, error, isLoading, refetch } = useGetMe();
  const [refreshing, setRefreshing] = useState(false);
  const { ScrollFadeGradient, scrollViewProps } = useTransparentHeader();

  const isReady = data !== undefined;
  // Ends the navigation measurement when the data first arrives, not when the screen mounts.
  // Depending on the boolean keeps later refetches from measuring again.
  useEffect(() => {
    if (isReady) performanceMeasure('NAVIGATION_SETTINGS', 'NAVIGATE_SETTINGS');
  }, [isReady]);

  async function refresh(): Promise<void> {
    // Set before the refetch so that the error view with its pull indicator stays in place instead
    // of giving way to the full spinner.
    setRefreshing(true);
    // The query keeps a failure and shows it here; it never rejects.
    await refetch();
    setRefreshing(false);
  }

  // Data is checked first, so a failed refetch does not take away settings that are already shown.
  return (
    <View style={styles.screen}>
      <ScrollFadeGradient />
      {data ? (
        <SettingsRenderer {...params} me={data.me} scrollViewProps={scrollViewProps} />
      ) : isLoading && !refreshing ? (
        <SpinnerContainer style={styles.screen} />
      ) : (
        error && (
          <BackendErrorsWithPullToRefresh
            backendErrors={error}
            onRefresh={() => void refresh()}
            refreshing={refreshing}
          />
        )
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
}));
