import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import type { PhonePosition } from './phonePosition';

const LOCKS: Readonly<Record<PhonePosition, OrientationLock>> = {
  PORTRAIT: OrientationLock.PORTRAIT_UP,
  'LANDSCAPE-LEFT': OrientationLock.LANDSCAPE_LEFT,
  'LANDSCAPE-RIGHT': OrientationLock.LANDSCAPE_RIGHT,
};

/** Keeps the app's screens as they are read when the phone is held so. */
export const lockScreen = (position: PhonePosition): Promise<void> => lockAsync(LOCKS[position]);

export const lockUpright = (): Promise<void> => lockScreen('PORTRAIT');
