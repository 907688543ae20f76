import Constants from 'expo-constants';

/** What this build was told from outside. A key that was not set is empty. */
export const configuration: Readonly<Record<string, string | undefined>> = Constants.expoConfig?.extra ?? {};
