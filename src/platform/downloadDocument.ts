import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid, Platform } from 'react-native';

const DOWNLOADS = 'file:///storage/emulated/0/Download';
/** From Android 11 on an app may always add to the downloads. */
const FIRST_WITHOUT_PERMISSION = 30;

async function getDownloadPermissionAndroid(): Promise<boolean> {
  if (Number(Platform.Version) >= FIRST_WITHOUT_PERMISSION) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, {
    title: 'Document download permission',
    message: 'Your permission is required to save documents to your device',
    buttonNegative: 'Cancel',
    buttonPositive: 'OK',
  });
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

/**
 * Puts a document where the phone keeps downloads, and tells whether it is there. An iPhone has no such place: there
 * the member chooses one.
 */
export async function downloadDocument(address: string, name: string): Promise<boolean> {
  const isAndroid = Platform.OS === 'android';
  if (isAndroid && !(await getDownloadPermissionAndroid())) return false;
  const copy = new File(Paths.cache, name);
  try {
    await File.downloadFileAsync(address, copy, { idempotent: true });
    if (isAndroid) await copy.copy(new Directory(DOWNLOADS), { overwrite: true });
    else await shareAsync(copy.uri);
    return isAndroid;
  } finally {
    if (copy.exists) copy.delete();
  }
}
