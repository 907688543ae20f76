/*
 * Sets the header of a flow screen, replacing the back button with a close button on the screen
 * that opened the stack. Other screens pass no options and keep the usual header.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo, useState } from 'react';

import { CloseButton } from '@/design-system/buttons/CloseButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { HEADER_INSET } from '@/platform/headerInset';

/** Gives a screen of the flow its title. The first screen closes the flow, any other goes back. */
export function useFlowHeader(title: string, closeButtonId: string): void {
  const navigation = useNavigation();
  // Read once, when the screen mounts, because the index of the navigator changes as further steps
  // are pushed. A missing state counts as index 0, hence as the first screen.
  const [isFirst] = useState(() => (navigation.getState()?.index ?? 0) === 0);
  const options = useMemo(
    () =>
      isFirst
        ? {
            headerBackVisible: false,
            headerLeft: () => (
              <CloseButton
                buttonId={closeButtonId}
                containerStyle={{ marginLeft: HEADER_INSET }}
                onPress={navigation.goBack}
              />
            ),
          }
        : undefined,
    [closeButtonId, isFirst, navigation],
  );
  useNewScreenHeaderStyle(title, options);
}
