/*
 * Shows the sensor, the subscription with its orders, and related reading on one scrolling page.
 * Two queries feed the sections on ordering, and if either fails, a single card with a retry takes
 * the place of both. The sensor section does not depend on them and stays visible.
 */
import { View } from 'react-native';

import { RelatedContentCarousel } from '@/components/library/RelatedContentCarousel';
import { useRefreshGlucoseThenDailyData } from '@/components/sensors/useRefreshGlucoseThenDailyData';
import { useGetCGMSubscription, useGetLatestCGMOrder } from '@/data/sensor-orders/sensorOrders';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Toast } from '@/design-system/toast/Toast';
import { Subhead } from '@/design-system/typography/Subhead';
import { RefreshControl } from '@/platform/refresh-control/RefreshControl';

import { DeviceCard } from './_components/DeviceCard';
import { OrderSection } from './_components/OrderSection';
import { SensorSection } from './_components/SensorSection';
import { SteloDirectConnectionUpgradeCallout } from './_components/SteloDirectConnectionUpgradeCallout';
import { SubscriptionSection } from './_components/SubscriptionSection';

/**
 * These stand outside the component, so the query hooks receive the same functions at each render.
 */
const tellSubscription = () => Toast.show({ type: 'error', text1: 'Failed to load subscription' });
const tellOrders = () => Toast.show({ type: 'error', text1: 'Failed to load orders' });

/** The member's sensor: whether it sends, and where the next one comes from. */
export function SensorModule() {
  const theme = useTheme();
  const styles = createStyles(theme);
  // dailyDataLoading is only one of three reasons for the spinner. It also turns while the
  // subscription or the order loads, so it can appear without a pull.
  const { refreshData, dailyDataLoading } = useRefreshGlucoseThenDailyData();
  // Both results are fetched here and passed down, so the two sections work from the same order.
  // The subscription section receives both and counts as loading until both are there, while the
  // order section waits for the order alone. If the order arrives first, it is already shown while
  // the subscription still loads.
  const subscription = useGetCGMSubscription(tellSubscription);
  const latestOrder = useGetLatestCGMOrder(tellOrders);
  useNewScreenHeaderStyle('Device manager');
  // The retry fetches both queries again, even if just one has failed, and its promise settles
  // with the pair.
  return (
    <ScrollingScreenContainer
      refreshControl={
        <RefreshControl
          onRefresh={() => void refreshData('user_initiated')}
          refreshing={dailyDataLoading || subscription.isLoading || latestOrder.isLoading}
          tintColor={theme.colors.text.primary}
        />
      }>
      <View style={styles.sections}>
        <SteloDirectConnectionUpgradeCallout isOnSensorModuleScreen />
        <SensorSection />
        {subscription.isError || latestOrder.isError ? (
          <DeviceCard title="Order management">
            <LoadFailure
              failure="Your subscription and orders could not be loaded"
              isSmall
              refetch={() => Promise.all([subscription.refetch(), latestOrder.refetch()])}
            />
          </DeviceCard>
        ) : (
          <>
            <SubscriptionSection
              cgmSubscription={subscription.data}
              isLoading={subscription.isLoading || latestOrder.isLoading}
              latestCGMOrder={latestOrder.data}
              refetchLatestCGMOrder={latestOrder.refetch}
            />
            <OrderSection isLoading={latestOrder.isLoading} latestCGMOrder={latestOrder.data} />
          </>
        )}
      </View>
      <RelatedContentCarousel
        contentTag="SENSOR-MENU"
        SectionTitle={
          <Subhead color="tertiary" style={styles.related}>
            Related Content
          </Subhead>
        }
      />
    </ScrollingScreenContainer>
  );
}

/**
 * The carousel lies outside the padded sections, so its heading needs a left margin of its own.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  sections: { ...pagePadding, gap: spacing.l },
  related: { marginBottom: spacing.s, marginLeft: spacing.l },
}));
