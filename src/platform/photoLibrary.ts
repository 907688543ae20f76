import { launchImageLibraryAsync } from 'expo-image-picker';
import {
  Asset,
  AssetField,
  getPermissionsAsync,
  MediaType,
  Query,
  requestPermissionsAsync,
} from 'expo-media-library';
import { PermissionsAndroid, Platform, type Rationale } from 'react-native';

import { type Permission, toPermission } from './permission';
import { resizePhoto } from './resizePhoto';

export interface LibraryPhoto {
  uri: string;
  filename?: string;
  /** When it was taken, in epoch milliseconds. */
  timestamp?: number;
}

/** From Android 11 on photos are added without the member's leave. */
const FIRST_OPEN_ANDROID = 30;
const mayAddPhotos = () => Platform.OS === 'android' && Number(Platform.Version) >= FIRST_OPEN_ANDROID;
const WRITE_ONLY = true;

/** A photo for the app's own use. */
const PICKED_SIZE = { longestSide: 1024, quality: 0.8 };

export const checkSavePermission = async (): Promise<Permission> =>
  mayAddPhotos() ? 'granted' : toPermission(await getPermissionsAsync(WRITE_ONLY, ['photo']));

/** Older Androids show the reason first to those who have refused before. */
export async function requestSavePermission(reason?: Rationale): Promise<Permission> {
  if (mayAddPhotos()) return 'granted';
  if (reason && Platform.OS === 'android') {
    const { PERMISSIONS, RESULTS } = PermissionsAndroid;
    const answer = await PermissionsAndroid.request(PERMISSIONS.WRITE_EXTERNAL_STORAGE, reason);
    return answer === RESULTS.GRANTED ? 'granted' : 'denied';
  }
  return toPermission(await requestPermissionsAsync(WRITE_ONLY, ['photo']));
}

export const requestReadPermission = async (): Promise<Permission> =>
  toPermission(await requestPermissionsAsync(false, ['photo']));

export async function savePhoto(uri: string): Promise<void> {
  await Asset.create(uri);
}

/** The latest photos, newest first. */
export async function getLatestPhotos(count: number): Promise<LibraryPhoto[]> {
  const photos = await new Query()
    .eq(AssetField.MEDIA_TYPE, MediaType.IMAGE)
    .orderBy({ key: AssetField.CREATION_TIME, ascending: false })
    .limit(count)
    .exe();
  return Promise.all(
    photos.map(async (photo) => {
      const { creationTime, filename, uri } = await photo.getInfo();
      return { uri, filename, timestamp: creationTime ?? undefined };
    }),
  );
}

/** Cameras write the local time, as "2026:05:20 12:30:05". */
function readTime(written: unknown): number | undefined {
  const digits = typeof written === 'string' ? (written.match(/\d+/g) ?? []).map(Number) : [];
  const [year, month = 1, ...rest] = digits;
  return year ? new Date(year, month - 1, ...rest).getTime() : undefined;
}

/** Opens the phone's photo picker. Gives nothing when the member has closed it. */
export async function pickPhoto(): Promise<LibraryPhoto | null> {
  const { assets } = await launchImageLibraryAsync({ exif: true, mediaTypes: 'images' });
  const [picked] = assets ?? [];
  if (!picked) return null;
  const { uri } = await resizePhoto(picked.uri, PICKED_SIZE);
  const filename = picked.fileName ?? uri.split('/').pop();
  return { uri, filename, timestamp: readTime(picked.exif?.DateTimeOriginal) };
}
