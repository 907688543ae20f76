/*
 * Shows one web address with a header that can hold a close and a share button. WebScreen reads
 * the route, turns away a missing address and resolves moved videos before Page sees them. Page
 * gets a source from the authentication hook and shows a failure, a loading indicator or the web
 * page, depending on the result. Messages from the page go to obeyWebApp, which decides whether to
 * act on them.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { onShouldStartLoadWithRequest } from '@/components/web-page/onShouldStartLoadWithRequest';
import { useWebViewParamsWithAuthentication } from '@/components/web-page/useWebViewParamsWithAuthentication';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { ShareButton } from '@/design-system/buttons/ShareButton';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';
import { resolveVideoUrl } from '@/lib/storyblok/resolveVideoUrl';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';
import type { RouteOf, WebScreenParams } from '@/navigation/core/routes';
import { configuration } from '@/platform/configuration';
import { shareLink } from '@/platform/shareLink';
import { WebPage } from '@/platform/WebPage';

import { obeyWebApp } from './_utils/obeyWebApp';

const isFilm = (url: string) => {
  const player = configuration.VIDEO_PLAYER_URL;
  return Boolean(player) && url.startsWith(`${player}/`);
};

/**
 * Binds title and address and returns the press handler. Nobody awaits the promise, so a rejection
 * has to be caught here or it would go unhandled.
 */
const share = (title: string, url: string) => () =>
  void shareLink(title, url).catch((error: unknown) => sendErrorReport(error, 'WebScreenRenderer - share()'));

/** A page of the web, with what it may ask of the app. */
export function WebScreen() {
  const { params } = useRoute<RouteOf<'WebModal'>>();
  const { shareUrl, url } = params;
  // Page is a component of its own so that its hooks run only once there is an address.
  if (!url) return <Failure />;
  // The resolved addresses come after the spread and so replace the raw ones. Inside Page, the
  // film check and sharing both work with the new address of a moved video.
  return <Page {...params} shareUrl={resolveVideoUrl(shareUrl)} url={resolveVideoUrl(url)} />;
}

function Failure() {
  const { background } = useTheme().colors;
  return (
    <TideraContentView defaultPadding style={[styles.screen, { backgroundColor: background.primary }]}>
      <Body>Error. Try again later.</Body>
    </TideraContentView>
  );
}

function Page({
  url,
  title = '',
  shouldAuthenticate = false,
  isModal = false,
  shouldHandleMessagesFromWebApp = false,
  shareUrl,
}: WebScreenParams & { url: string }) {
  const { goBack } = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const tabBarHeight = useFloatingTabBarHeight();
  const { source, extraWebViewParams, hasFailed, refetch } = useWebViewParamsWithAuthentication({
    shouldAuthenticateIfNeeded: shouldAuthenticate,
    relativeUrl: url,
  });

  // A page behind a sign-in can be shared only when the route brings a shareUrl. Any other page
  // falls back to its own address.
  const canShare = !shouldAuthenticate || Boolean(shareUrl);
  // Memoized so that the header hook receives the same object until something the buttons use has
  // changed.
  const header = useMemo(
    () => ({
      ...(isModal && {
        // Spreading false adds no key, so outside a modal headerLeft stays unset and isn't
        // overridden.
        headerLeft: () => <CloseButton buttonId="webScreen.backButton" onPress={goBack} />,
      }),
      headerRight: () =>
        canShare && <ShareButton buttonId="webScreen.shareButton" onPress={share(title, shareUrl ?? url)} />,
    }),
    [canShare, goBack, isModal, shareUrl, title, url],
  );
  useNewScreenHeaderStyle(title, header);

  // The failure is checked before the missing source, as a failed load may leave no source and
  // would otherwise look like endless loading. These returns must stay below the hooks.
  if (hasFailed) return <LoadFailure failure="This page could not be loaded" refetch={refetch} />;
  if (!source) return <LoadingIndicator />;
  // The bottom inset is the larger of safe area and tab bar, not their sum: 34 and 80 give 80.
  // Messages reach obeyWebApp even when the route doesn't ask for them to be handled. In that case
  // no goBack is passed, so going back has no effect, while an enrollment can still be opened.
  return (
    <TideraContentView edges={['left', 'right']} style={styles.page}>
      <WebPage
        {...extraWebViewParams}
        allowsFullscreenVideo={isFilm(url)}
        bottomInset={Math.max(bottom, tabBarHeight)}
        onMessage={(message, pageUrl) =>
          void obeyWebApp(message, pageUrl, shouldHandleMessagesFromWebApp ? goBack : undefined)
        }
        onShouldStartLoadWithRequest={onShouldStartLoadWithRequest}
        source={source}
      />
    </TideraContentView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
