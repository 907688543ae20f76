import { createNavigationContainerRef } from '@react-navigation/native';

/** The app's one navigation container, for whatever lives outside the screens. Ask `isReady()` first. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();
