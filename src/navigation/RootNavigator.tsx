/*
 * Holds the navigation container and connects it to the rest of the app: theme, links, the place
 * kept over a reload, and the reports of screen views. `MainContent` draws the screens inside it,
 * with `RootEffects` and the toasts beside them. When the container is ready, `onReady` hides the
 * splash screen and starts the reports, and from then on each change of state goes to `follow`.
 */
import { DefaultTheme, NavigationContainer, type Theme as NavigationTheme } from '@react-navigation/native';
import { hideAsync } from 'expo-splash-screen';
import { useEffect, useMemo, useRef, useState } from 'react';

import { ToastContainer } from '@/components/toast/ToastContainer';
import { TideraTourProvider } from '@/components/tour/TideraTourProvider';
import { TIDERA_ENV } from '@/constants/environment';
import { useMatchesState } from '@/data/start-up/useMatchesState';
import type { Theme } from '@/design-system/theme/Theme';
import { useThemeForNavigationProvider } from '@/design-system/theme/useThemeForNavigationProvider';
import {
  PERFORMANCE_MARK,
  PERFORMANCE_MEASUREMENT,
  performanceMeasure,
} from '@/lib/instrumentation/performanceHelper';
import { trackPostHogScreenView } from '@/lib/posthog/trackPostHogScreenView';
import { getCurrentRoute, navigationRef } from '@/navigation/core/navigationRef';
import { monitoring } from '@/platform/monitoring';
import { keepPlaceOverReload, takeKeptPlace } from '@/platform/place';

import { MainContent } from './MainContent';
import { RootEffects } from './RootEffects';
import { RootNavigatorProviders } from './RootNavigatorProviders';
import { useLinks } from './useLinks';

const { START } = PERFORMANCE_MARK;
const { NAVIGATION_CONTAINER_READY, ROOT_NAVIGATOR_MOUNT } = PERFORMANCE_MEASUREMENT;

/**
 * Translates the app's theme into the one React Navigation expects. The fonts stay those of its
 * default theme.
 */
const toNavigationTheme = ({ dark, colors }: Theme): NavigationTheme => ({
  dark,
  colors: {
    primary: colors.text.interactive,
    background: colors.background.primary,
    card: colors.card,
    text: colors.text.primary,
    border: colors.border,
    notification: colors.background.negative,
  },
  fonts: DefaultTheme.fonts,
});

/** Tells monitoring and analytics on which screen the member is. */
function useScreenViews() {
  // A ref and not state, because a change of screen needs no new render here.
  const lastRouteName = useRef<string>(undefined);
  return useMemo(() => {
    const remember = (name?: string) => {
      if (name && TIDERA_ENV !== 'dev') monitoring.recordView(name);
      // Without a name the last known one is kept.
      lastRouteName.current = name ?? lastRouteName.current;
    };
    return {
      // The first screen goes to monitoring but not to analytics as a screen view.
      begin: () => remember(getCurrentRoute()?.name),
      follow() {
        const route = getCurrentRoute();
        // A change that leaves the name as it is, such as new params, is not reported. Going from
        // `NowRoot` to `MoreHome` is reported once to analytics and once, outside `dev`, to
        // monitoring.
        if (!route || route.name === lastRouteName.current) return;
        if (lastRouteName.current) trackPostHogScreenView(route.name, route.params);
        remember(route.name);
      },
    };
  }, []);
}

/** Holds the app's one navigation container, and all that stands directly around and in it. */
export function RootNavigator() {
  const isAuthorizing = useMatchesState('Authorizing');
  const theme = useThemeForNavigationProvider();
  // Kept until the theme changes, so that the container does not get a new theme object at each
  // render.
  const navigationTheme = useMemo(() => toNavigationTheme(theme), [theme]);
  const screenViews = useScreenViews();
  const [isReady, setIsReady] = useState(false);
  // The function itself is passed, so React calls it for the first render and not again. A place
  // found here takes precedence over the link that opened the app.
  const [keptPlace] = useState(takeKeptPlace);

  useEffect(() => performanceMeasure(ROOT_NAVIGATOR_MOUNT, START), []);
  // Hands over a function, so that the state is read when it is needed and not as it was at mount.
  useEffect(() => keepPlaceOverReload(() => navigationRef.getRootState()), []);

  // `begin` comes here because there is no current route to read before the container is ready.
  // Setting `isReady` then tells `RootEffects`.
  const onReady = () => {
    void hideAsync();
    performanceMeasure(NAVIGATION_CONTAINER_READY, START);
    screenViews.begin();
    setIsReady(true);
  };
  return (
    <RootNavigatorProviders>
      <NavigationContainer
        initialState={keptPlace}
        linking={useLinks(isAuthorizing)}
        onReady={onReady}
        onStateChange={screenViews.follow}
        ref={navigationRef}
        theme={navigationTheme}>
        <TideraTourProvider>
          <MainContent />
          <RootEffects isNavigationReady={isReady} />
          <ToastContainer />
        </TideraTourProvider>
      </NavigationContainer>
    </RootNavigatorProviders>
  );
}
