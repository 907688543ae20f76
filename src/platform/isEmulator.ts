import { isDevice } from 'expo-device';

/** An emulator has no address at the messaging service. */
export const isEmulator = !isDevice;
