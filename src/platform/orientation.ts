import { lockAsync, OrientationLock } from 'expo-screen-orientation';

export const lockUpright = (): Promise<void> => lockAsync(OrientationLock.PORTRAIT_UP);
