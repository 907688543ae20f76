/*
 * Checks the helpers around the camera and the photo library with the platform's parts replaced by
 * mocks: the tiles of the preview strip, the copy of a library photo, the picker's answer for each
 * permission, and what taking a picture gives or throws.
 */
import type { Permission } from '@/platform/permission';
import { type LibraryPhoto, pickPhoto, requestSavePermission, savePhoto } from '@/platform/photoLibrary';
import { resizePhoto } from '@/platform/resizePhoto';

import { getOptionsForPreview } from './getOptionsForPreview';
import { getValidUri } from './getValidUri';
import { openImagePicker } from './openImagePicker';
import { takePictureWithCamera } from './takePictureWithCamera';

jest.mock('@/platform/photoLibrary', () => ({
  pickPhoto: jest.fn(),
  requestSavePermission: jest.fn(),
  savePhoto: jest.fn(async () => {}),
}));
// The fixed address tells a copy from the original, which would come back unchanged.
jest.mock('@/platform/resizePhoto', () => ({
  resizePhoto: jest.fn(async () => ({ uri: 'file:///copy.jpg' })),
}));

/**
 * It has no filename, so the strip has to take IMG_1.jpg from the end of the uri.
 */
const PHOTO = { uri: 'file:///dcim/IMG_1.jpg', timestamp: 1 };

// The last row shows that with both options hidden not even the loading tile is left, only photos.
test.each([
  ['loading', {}, 'camera loading'],
  ['granted', {}, 'camera see_more IMG_1.jpg'],
  ['not_granted', {}, 'camera'],
  ['granted', { hideSeeMorePicturesOption: true }, 'camera IMG_1.jpg'],
  ['granted', { hideCameraOption: true, hideSeeMorePicturesOption: true }, 'IMG_1.jpg'],
  ['loading', { hideCameraOption: true, hideSeeMorePicturesOption: true }, ''],
] as const)('with %s access and %j the strip shows "%s"', (status, hidden, expected) => {
  const cameraRollImages = status === 'granted' ? [PHOTO] : [];
  const options = getOptionsForPreview({ cameraRollImages, cameraRollPermissionStatus: status, ...hidden });
  // One word per tile, in order, so a single string checks both the choice and the sequence.
  const names = options.map((option) => (option.type === 'picture' ? option.filename : option.type));
  expect(names.join(' ')).toBe(expected);
});

test('only a named photo of an iPhone library is copied', async () => {
  expect(await getValidUri(PHOTO.uri, 'IMG_1.jpg')).toBe(PHOTO.uri);
  expect(await getValidUri('ph://1')).toBe('ph://1');
  // Has to stand before the last call, which is the one that does copy.
  expect(resizePhoto).not.toHaveBeenCalled();
  expect(await getValidUri('ph://1', 'IMG_1.heic')).toBe('file:///copy.jpg');
});

// In the denied row a photo is ready to be picked, yet the answer is undefined: the picker's
// result must not count without the permission. A null from the picker means the member closed it.
test.each<[Permission, LibraryPhoto | null, unknown]>([
  ['granted', PHOTO, PHOTO],
  ['limited', null, 'cancelled'],
  ['denied', PHOTO, undefined],
])('with the permission "%s" the picker gives %j', async (permission, picked, expected) => {
  jest.mocked(requestSavePermission).mockResolvedValue(permission);
  jest.mocked(pickPhoto).mockResolvedValue(picked);
  expect(await openImagePicker()).toEqual(expected);
});

test('a blocked photo library is a failure', async () => {
  jest.mocked(requestSavePermission).mockResolvedValue('blocked');
  await expect(openImagePicker()).rejects.toThrow('Permissions for photo library not granted.');
});

describe('taking a picture', () => {
  // The helper reads the camera from a ref, so a plain object with current is enough. Saving to
  // the library is off unless a test asks for it.
  const take = (takePhoto: () => Promise<{ path: string; width: number; height: number }>, save = false) =>
    takePictureWithCamera({ current: { takePhoto } }, save);
  const photo = (path: string) => async () => ({ path, width: 4, height: 3 });

  test.each([
    ['/cache/a.jpg', 'file:///cache/a.jpg'],
    ['file:///cache/a.jpg', 'file:///cache/a.jpg'],
  ])('%s is at %s', async (path, uri) => {
    // Both kinds of path end as one file address; the scheme is added only where it is missing.
    expect(await take(photo(path))).toEqual({ uri, fileName: 'a.jpg' });
  });

  test('a picture counts also when the photo library does not take it', async () => {
    jest.mocked(savePhoto).mockRejectedValue(new Error('full'));
    // The save fails, but the picture is still returned.
    expect(await take(photo('/a.jpg'), true)).toMatchObject({ fileName: 'a.jpg' });
    expect(savePhoto).toHaveBeenCalledWith('file:///a.jpg');
  });

  // The first failure is known by its code, the second by the number in its message; the third
  // fits neither and keeps its own words.
  test.each([
    ['No space left', 'ERR_WRITE_IMAGE', /Failed to write photo to disk/],
    ['AVFoundation -11803', '', /close other camera apps/],
    ['Something else', '', /^Something else$/],
  ])('the failure "%s" is explained', async (message, code, text) => {
    const failure = Object.assign(new Error(message), { code });
    await expect(take(() => Promise.reject(failure))).rejects.toThrow(text);
  });

  test('an early press waits for the camera, but not for ever', async () => {
    jest.useFakeTimers();
    const tooEarly = Object.assign(new Error(''), { code: 'CAMERA_NOT_READY' });
    // Only the first press is refused; the next one gets the photo.
    const takePhoto = jest.fn(photo('/a.jpg')).mockRejectedValueOnce(tooEarly);
    const early = take(takePhoto);
    // The catch is attached at once, so that the rejection is handled while the clock is moved on.
    // String turns the error into text.
    const never = takePictureWithCamera({ current: null }, false).catch(String);
    // The async form lets promises settle between timers, which a repeated attempt needs in order
    // to set its next wait.
    await jest.advanceTimersByTimeAsync(5000);
    expect(await early).toMatchObject({ fileName: 'a.jpg' });
    expect(await never).toContain('Camera is not ready');
    jest.useRealTimers();
  });
});
