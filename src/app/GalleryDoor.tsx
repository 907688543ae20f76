import { NavigationContainer } from '@react-navigation/native';
import { useLinkingURL } from 'expo-linking';
import { lazy, type PropsWithChildren, Suspense } from 'react';

import { TIDERA_ENV } from '@/constants/environment';

const GalleryScreen = lazy(async () => ({
  default: (await import('@/screens/gallery/GalleryScreen')).GalleryScreen,
}));

/** Opens the gallery of shared pieces at "/gallery", without sign-in. Members have no use for it. */
export function GalleryDoor({ children }: PropsWithChildren) {
  const isAsked = /\/gallery(\?|$)/.test(useLinkingURL() ?? '');
  if (!isAsked || TIDERA_ENV === 'prod') return children;
  return (
    <Suspense>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <GalleryScreen />
      </NavigationContainer>
    </Suspense>
  );
}
