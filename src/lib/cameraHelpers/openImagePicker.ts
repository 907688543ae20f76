import { type LibraryPhoto, pickPhoto, requestSavePermission } from '@/platform/photoLibrary';

/** Lets the member choose a photo. Without the permission for it there is none. */
export async function openImagePicker(): Promise<LibraryPhoto | 'cancelled' | undefined> {
  const permission = await requestSavePermission();
  if (permission === 'denied') return undefined;
  if (permission === 'blocked') throw new Error('Permissions for photo library not granted.');
  return (await pickPhoto()) ?? 'cancelled';
}
