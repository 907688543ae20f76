import { Platform, Share } from 'react-native';

/** Offers an address to the phone's other programs. Android takes it only as a message. */
export const shareLink = async (title: string, url: string): Promise<void> => {
  await Share.share(Platform.OS === 'ios' ? { title, url } : { title, message: url });
};
