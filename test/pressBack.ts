import { BackHandler } from 'react-native';

export const backListeners = jest.spyOn(BackHandler, 'addEventListener');

/** The phone's way back. The newest listener hears it first, and alone when it takes it. */
export function pressBack(): void {
  const event = { type: 'hardwareBackPress', timeStamp: 0 };
  backListeners.mock.calls.toReversed().some(([, listener]) => listener(event));
}
