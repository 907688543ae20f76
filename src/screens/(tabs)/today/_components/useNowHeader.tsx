/*
 * Builds the header of the screen: the logo, with one banner chosen from four. useBannerKind ranks
 * the reasons and returns a name, and useNowHeader looks up the element for it and wraps the logo
 * in it. Since the choice is a plain string, changes in the flags or the user that lead to the
 * same banner leave the header as it was.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMe } from '@/data/user/useMe';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { Footnote } from '@/design-system/typography/Footnote';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';
import { useIsConnectedToInternet } from '@/lib/network/useIsConnectedToInternet';

import { DietitianBanner } from './DietitianBanner';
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

/** What matters most of all that could be told. Even closed, it keeps the others away. */
function useBannerKind() {
  // All three hooks are called before the first return, because React needs the same hooks in the
  // same order on each render.
  const isOutage = Boolean(useFeatureFlag('mobile_outage_message'));
  const isOnline = useIsConnectedToInternet();
  // A user who is not loaded yet gives undefined, which counts as having no dietitian.
  const hasDietitian = useMe().me?.hasAccessToDietitians === true;
  if (isOutage) return 'outage';
  if (!isOnline) return 'offline';
  return hasDietitian ? 'dietitian' : 'prompt';
}

/**
 * The elements are made once, when the module loads, so they can take no props from the screen;
 * each banner fetches what it needs itself.
 */
const banners = {
  outage: <OutageBanner />,
  offline: <OfflineBanner />,
  dietitian: <DietitianBanner />,
  prompt: <PromptBanner />,
};

/** The logo with a banner over it. */
export function useNowHeader() {
  const kind = useBannerKind();
  // The same element is returned until the kind changes, so React can skip the header when the
  // screen renders.
  return useMemo(
    () => (
      <BannerHeader banner={banners[kind]}>
        <Header touchesTopOfScreen={false}>
          <NowLogoHeader />
        </Header>
      </BannerHeader>
    ),
    [kind],
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  text: { flex: 1 },
});
