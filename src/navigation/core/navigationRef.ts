import { createNavigationContainerRef } from '@react-navigation/native';

import { setCurrentScreenSource } from '@/lib/posthog/currentScreen';

/** The app's one navigation container, for whatever lives outside the screens. Ask `isReady()` first. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined);

setCurrentScreenSource(() => getCurrentRoute()?.name);
