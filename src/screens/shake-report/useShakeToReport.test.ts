/*
 * Tests the way from accelerometer samples to an opened report, and the shrinking of its picture.
 * The detector gets made-up samples with made-up times, so no test waits for a real shake. The
 * opening runs against a fake navigation, and picture taking and resizing are mocks whose answers
 * each test sets.
 */
import { storage } from '@/lib/storage/storage';
import type { navigationRef } from '@/navigation/core/navigationRef';
import { resizePhoto } from '@/platform/resizePhoto';
import { takePictureOfScreen } from '@/platform/takePictureOfScreen';

import { createShakeDetector } from './_utils/createShakeDetector';
import { encodeScreenshotForUpload } from './_utils/screenshot/encodeScreenshotForUpload';
import { openShakeReport } from './useShakeToReport';

jest.mock('@/platform/takePictureOfScreen', () => ({ takePictureOfScreen: jest.fn() }));
jest.mock('@/platform/resizePhoto', () => ({ resizePhoto: jest.fn() }));
jest.mock('@/platform/accelerometer', () => ({ watchAccelerometer: jest.fn() }));

/** A phone whose screens are those, with the last one on view. */
function phoneWith(...routeNames: string[]) {
  // Made anew for each phone, so calls from one test can't be counted in another.
  const navigate = jest.fn();
  const navigation = {
    isReady: () => true,
    getCurrentRoute: () => ({ key: '', name: routeNames.at(-1) ?? '' }),
    getRootState: () => ({ routeNames }),
    navigate,
  };
  return { navigate, navigation: navigation as unknown as typeof navigationRef };
}

beforeEach(() => {
  storage.clearAll();
  // The reset also drops the rejection that one test sets, so the order of the tests doesn't
  // matter.
  jest.mocked(takePictureOfScreen).mockReset().mockResolvedValue('file:///shot.jpg');
});

test('one long shake counts once, and the next one again', () => {
  const onShake = jest.fn();
  const detect = createShakeDetector(onShake);
  const shake = (from: number, ms: number) => {
    // Each sample measures √(3² + 1²) ≈ 3.16, above the 2.5 of a jolt, whichever way x points.
    for (let now = from; now < from + ms; now += 50) detect({ x: now % 100 ? 3 : -3, y: 0, z: 1 }, now);
  };
  // Sixty jolts, 50 ms apart: only the fourth calls, and the count then runs on past it.
  shake(0, 3000);
  expect(onShake).toHaveBeenCalledTimes(1);
  // The last jolt was at 2950, so the pause of 2050 ms starts the count at 1 again.
  shake(5000, 1000);
  expect(onShake).toHaveBeenCalledTimes(2);
});

test('a fall and a walk are no shakes', () => {
  const onShake = jest.fn();
  const detect = createShakeDetector(onShake);
  // Steps peak at 1.9 and so never count as jolts.
  for (let now = 0; now < 5000; now += 50) detect({ x: 0, y: now % 500 ? 1 : 1.9, z: 0 }, now);
  // The fall gives two jolts of the four needed.
  detect({ x: 0, y: 6, z: 0 }, 5000);
  detect({ x: 0, y: 4, z: 0 }, 5050);
  expect(onShake).not.toHaveBeenCalled();
});

test('two shakes while the picture is taken open one report, about the screen that was on view', async () => {
  const { navigate, navigation } = phoneWith('ShakeReport', 'MainTabs');
  // The first call sets its flag before it first waits, so the second finds it set and returns.
  await Promise.all([openShakeReport(navigation), openShakeReport(navigation)]);
  expect(navigate.mock.calls).toEqual([
    ['ShakeReport', { screenshotUri: 'file:///shot.jpg', screenName: 'MainTabs' }],
  ]);
});

test('without a picture the report opens all the same', async () => {
  jest.mocked(takePictureOfScreen).mockRejectedValue(new Error('Protected screen'));
  const { navigate, navigation } = phoneWith('ShakeReport', 'MainTabs');
  await openShakeReport(navigation);
  expect(navigate).toHaveBeenCalledWith('ShakeReport', { screenshotUri: null, screenName: 'MainTabs' });
});

// Each row holds one argument, itself an array, hence the three brackets.
test.each([[['MainTabs', 'ShakeReport']], [['Auth']]])(
  'nothing opens over the report itself, nor where there is none',
  async (routes) => {
    const { navigate, navigation } = phoneWith(...routes);
    await openShakeReport(navigation);
    expect(navigate).not.toHaveBeenCalled();
  },
);

test('a picture that is too large is made smaller once, then refused', async () => {
  const give = (...lengths: number[]) => {
    const answers = lengths.map((length) => ({ uri: '', height: 1, width: 1, base64: 'x'.repeat(length) }));
    // A request beyond the prepared answers fails with another message, so the last expectation
    // also proves that there are just two attempts.
    jest
      .mocked(resizePhoto)
      .mockReset()
      .mockImplementation(async () => answers.shift() ?? Promise.reject(new Error('asked too often')));
  };
  // The limit itself still passes, at the first attempt.
  give(780_000);
  await expect(encodeScreenshotForUpload('a')).resolves.toHaveLength(780_000);
  give(780_001, 5);
  await expect(encodeScreenshotForUpload('a')).resolves.toHaveLength(5);
  give(780_001, 780_001);
  await expect(encodeScreenshotForUpload('a')).rejects.toThrow('Screenshot is too large to attach');
});
