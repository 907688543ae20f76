import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';

export const version: string = nativeApplicationVersion ?? Constants.expoConfig?.version ?? '0.0.0';
export const buildNumber: string = nativeBuildVersion ?? '1';
/** As backend and members read it: "1.0.0.1". */
export const readableVersion = `${version}.${buildNumber}`;
