import { Platform, Share } from 'react-native';

/** Offers an address to the phone's other programs, in a message if there is one. Android takes it only so. */
export const shareLink = async (title: string, url: string, message?: string): Promise<void> => {
  await Share.share(Platform.OS === 'ios' ? { title, url, message } : { title, message: message ?? url });
};
