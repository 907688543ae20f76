import { File } from 'expo-file-system';

/** The camera gives some photos as a bare path. */
const fileAt = (uri: string) => new File(uri.startsWith('/') ? `file://${uri}` : uri);

export const photoExists = async (uri: string): Promise<boolean> => fileAt(uri).exists;

/** Sends a photo by PUT, just as it lies on the phone, and gives the status of the answer. */
export const sendPhoto = async (uri: string, address: string): Promise<number> =>
  (await fileAt(uri).upload(address, { httpMethod: 'PUT' })).status;
