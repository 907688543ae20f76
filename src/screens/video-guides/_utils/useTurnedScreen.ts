import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { lockScreen } from '@/platform/orientation';
import { watchPhonePosition } from '@/platform/phonePosition';

/** Turns the screen with the phone while the member is here. Elsewhere the app stays upright. */
export const useTurnedScreen = (): void =>
  useFocusEffect(
    useCallback(() => {
      const stop = watchPhonePosition((position) => void lockScreen(position));
      return () => {
        stop();
        void lockScreen('PORTRAIT');
      };
    }, []),
  );
