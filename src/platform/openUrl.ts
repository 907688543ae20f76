import { Linking } from 'react-native';

/** Opens an address in the program that the phone has for it; the app's own links open in the app. */
export const openUrl = (url: string): Promise<void> => Linking.openURL(url);

/** Whether the phone has a program for the address. */
export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** The phone itself hands the app's links to the navigation, so there is nothing to listen for. */
export const onOwnLink =
  (_scheme: string, _follow: (url: string) => void): (() => void) =>
  () => {};
