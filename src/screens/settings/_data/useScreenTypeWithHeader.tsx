/*
 * Holds which of two views the settings show and builds the header to match. In 'camera' the left
 * button only sets the state back to 'profile'; in 'profile' it leaves the screen through goBack.
 * The title follows the same flag, and the caller gets the setter so that it can open the camera.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import { BackButton } from '@/design-system/buttons/BackButton';
import { CloseButton } from '@/design-system/buttons/CloseButton';
import { transparentHeaderOptions } from '@/design-system/headers/navigatorOptions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { HEADER_INSET } from '@/platform/headerInset';

const BUTTON = { marginLeft: HEADER_INSET };

/** The settings give their place to the camera while the member takes a photo; the header follows. */
export function useScreenTypeWithHeader() {
  const { goBack } = useNavigation();
  const [screenType, setScreenType] = useState<'profile' | 'camera'>('profile');
  const isCamera = screenType === 'camera';
  // The options stay the same object until goBack or isCamera changes, so other renders do not
  // hand the header hook a new one.
  const header = useMemo(
    () => ({
      ...transparentHeaderOptions,
      headerLeft: () =>
        isCamera ? (
          <CloseButton
            buttonId="settingsHeader.closeCameraButton"
            containerStyle={BUTTON}
            onPress={() => setScreenType('profile')}
          />
        ) : (
          <BackButton buttonId="settingsHeader.goBackButton" containerStyle={BUTTON} onPress={goBack} />
        ),
    }),
    [goBack, isCamera],
  );
  useNewScreenHeaderStyle(isCamera ? 'Update Profile Photo' : 'Settings', header);
  return { screenType, setScreenType };
}
