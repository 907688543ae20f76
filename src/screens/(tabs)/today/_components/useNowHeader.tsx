import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { Footnote } from '@/design-system/typography/Footnote';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { useIsConnectedToInternet } from '@/lib/network/useIsConnectedToInternet';

import { Header } from './Header';
import { OutageBanner } from './OutageBanner';
import { PromptBanner } from './PromptBanner';
import { BannerHeader, StatusBanner } from './StatusBanner';

const NowLogoHeader = () => (
  <View style={styles.logo}>
    <LogoTitle />
  </View>
);

const OfflineBanner = () => (
  <StatusBanner icon="signal-wifi-bad">
    <Footnote adjustsFontSizeToFit allowFontScaling={false} numberOfLines={1} style={styles.text}>
      You are offline. Some functionality might be limited.
    </Footnote>
  </StatusBanner>
);

/** The logo, and over it what matters most of all that could be told. */
export function useNowHeader() {
  const isOutage = Boolean(useFeatureFlag('mobile_outage_message'));
  const isOnline = useIsConnectedToInternet();
  return useMemo(
    () => (
      <BannerHeader banner={isOutage ? <OutageBanner /> : isOnline ? <PromptBanner /> : <OfflineBanner />}>
        <Header touchesTopOfScreen={false}>
          <NowLogoHeader />
        </Header>
      </BannerHeader>
    ),
    [isOutage, isOnline],
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { flex: 1 },
});
