import { lockAsync, OrientationLock } from 'expo-screen-orientation';

import type { PhonePosition } from './phonePosition';

/** A position is named after the side that the phone's top points to, Expo's lock after the other one. */
const LOCKS: Readonly<Record<PhonePosition, OrientationLock>> = {
  PORTRAIT: OrientationLock.PORTRAIT_UP,
  'LANDSCAPE-LEFT': OrientationLock.LANDSCAPE_RIGHT,
  'LANDSCAPE-RIGHT': OrientationLock.LANDSCAPE_LEFT,
};

/** Keeps the app's screens as they are read when the phone is held so. */
export const lockScreen = (position: PhonePosition): Promise<void> => lockAsync(LOCKS[position]);

export const lockUpright = (): Promise<void> => lockScreen('PORTRAIT');
