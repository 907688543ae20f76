import { useCallback, useState } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';

/** The logo is drawn by then. */
const DRAWN_AFTER_MS = DevicePlatform.isAndroid ? 500 : 200;

/** Shows the logo in what is shared, only while the picture is taken. */
export function useScreenshotLogo() {
  const [showLogo, setShowLogo] = useState(false);
  const onPress = useCallback(async () => {
    setShowLogo(true);
    await new Promise<void>((resolve) => setTimeout(resolve, DRAWN_AFTER_MS));
  }, []);
  const onCompletion = useCallback(() => setShowLogo(false), []);
  return { showLogo, onPress, onCompletion };
}
