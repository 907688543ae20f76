/*
 * Shows the labs pages of the web app inside the app and ties them to the native navigation. The
 * authentication hook supplies the source; until it does, the screen shows a loading indicator, or
 * a failure with a way to retry. The page reports whether it can go back, which decides what
 * leaving the screen does, and its messages are passed to obeyLabsPage.
 */
import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onShouldStartLoadWithRequest } from '@/components/web-page/onShouldStartLoadWithRequest';
import { useWebViewParamsWithAuthentication } from '@/components/web-page/useWebViewParamsWithAuthentication';
import { IN_APP_LABS_RELATIVE_URL } from '@/constants/environment';
import { useGetMe } from '@/data/user/useGetMe';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';
import { WebPage, type WebPageHandle } from '@/platform/WebPage';

import { obeyLabsPage } from './_utils/obeyLabsPage';

/** The web app's pages for ordering lab tests, booking blood draws and reading their documents. */
export function MetabolicPanelHome() {
  useNewScreenHeaderStyle('Tidera Labs');
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // The tab bar and the safe area overlap at the bottom, so the larger of the two is used and not
  // their sum: 34 and 80 give 80, not 114.
  const tabBarHeight = useFloatingTabBarHeight();
  const { refetch: refetchMe } = useGetMe(false);
  const page = useRef<WebPageHandle>(null);
  // Follows the page's own history. It starts as false, so the member can leave while the page is
  // still loading.
  const [canGoBack, setCanGoBack] = useState(false);
  const { source, extraWebViewParams, hasFailed, refetch } = useWebViewParamsWithAuthentication({
    shouldAuthenticateIfNeeded: true,
    relativeUrl: IN_APP_LABS_RELATIVE_URL,
  });

  // An order made on the pages changes what the app knows of the member.
  useEffect(() => navigation.addListener('beforeRemove', () => void refetchMe()), [navigation, refetchMe]);
  // While the page has history, an attempt to leave steps back inside it instead. Once it reports
  // none, the next attempt leaves the screen.
  usePreventRemove(canGoBack, () => page.current?.goBack());

  // Asked before the missing source: a failure that leaves no source would otherwise show the
  // loading indicator for good, with no way to retry.
  if (hasFailed) return <LoadFailure failure="Labs could not be loaded" refetch={refetch} />;
  if (!source) return <LoadingIndicator />;
  return (
    <TideraContentView edges={['left', 'right']} style={{ flex: 1 }}>
      <WebPage
        {...extraWebViewParams}
        bottomInset={Math.max(bottom, tabBarHeight)}
        onCanGoBackChange={setCanGoBack}
        onMessage={(message, pageUrl) =>
          void obeyLabsPage(message, pageUrl, () => navigation.canGoBack() && navigation.goBack())
        }
        onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
        ref={page}
        source={source}
      />
    </TideraContentView>
  );
}
