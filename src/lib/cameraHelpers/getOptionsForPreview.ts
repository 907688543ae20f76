/*
 * Builds the strip's tiles from the photos, the state of the permission and two switches. It asks
 * for nothing itself: the caller brings the photos and the status.
 */
import type { LibraryPhoto } from '@/platform/photoLibrary';

import { getFileNameFromUri } from './getFileNameFromUri';

export type CameraRollPermissionStatus = 'loading' | 'granted' | 'not_granted';

/** One tile of the strip of latest photos. */
export type PreviewOption =
  | { type: 'camera' | 'see_more' | 'loading' }
  | { type: 'picture'; uri: string; filename: string; timestamp?: number };

interface Strip {
  cameraRollImages: readonly LibraryPhoto[];
  cameraRollPermissionStatus: CameraRollPermissionStatus;
  hideCameraOption?: boolean;
  hideSeeMorePicturesOption?: boolean;
}

/** The tiles from left to right: the camera, the way to older photos, the photos. */
export function getOptionsForPreview({
  cameraRollImages,
  cameraRollPermissionStatus: status,
  hideCameraOption = false,
  hideSeeMorePicturesOption = false,
}: Strip): PreviewOption[] {
  const pictures = cameraRollImages.map(({ filename, timestamp, uri }) => ({
    type: 'picture' as const,
    uri,
    filename: filename || getFileNameFromUri(uri),
    timestamp,
  }));
  // With both hidden the strip is photos only. Without this return, the status loading would still
  // add its tile.
  if (hideCameraOption && hideSeeMorePicturesOption) return pictures;
  return [
    ...(hideCameraOption ? [] : [{ type: 'camera' as const }]),
    ...(status === 'loading' ? [{ type: 'loading' as const }] : []),
    ...(status === 'granted' && !hideSeeMorePicturesOption ? [{ type: 'see_more' as const }] : []),
    ...pictures,
  ];
}
