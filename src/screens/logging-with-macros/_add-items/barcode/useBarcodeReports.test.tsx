/*
 * Tests how often a barcode in view is handed on, with a clock that the tests move by hand.
 * `startCamera` renders the hook and returns helpers that play the camera: `see` reports codes,
 * and `rest` switches it off and on again. The store's look-up is replaced by one that records
 * each barcode in `opened`, which the tests then compare.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { sampleUserFood } from '@test/sampleUserFood';

import { useBarcodeReports } from './useBarcodeReports';

const YOGURT = '850900011329';
const MILK = '805509998595';

const opened: string[] = [];
let isOnline = true;
let now = 0;
const set = useLoggingWithMacrosState.setState;

beforeEach(() => {
  opened.length = 0;
  isOnline = true;
  // The clock is not set back between tests. Only the distance between two times counts.
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  set({
    detectedBarcode: null,
    usersCustomFoodItems: [],
    // Offline it leaves `detectedBarcode` null, which the hook takes for a failed look-up.
    async setDetectedBarcode(_, barcode) {
      opened.push(barcode);
      if (isOnline) set({ detectedBarcode: barcode });
    },
  });
});

function startCamera() {
  const { rerender, result } = renderHook(
    ({ isActive, isChosen = true }: { isActive: boolean; isChosen?: boolean }) =>
      useBarcodeReports(isActive, isChosen),
    { initialProps: { isActive: true } },
  );
  const see = async (...codes: string[]) => {
    for (const code of codes) {
      // Reports come 300 ms apart, well within the 1500 ms after which a code counts as gone.
      now += 300;
      // The async `act` lets the hook's work after the look-up finish before the next code.
      await act(async () => result.current.codeScanner.onCodeScanned(code));
    }
  };
  /** The camera rests for a while, and needs another one for its picture. */
  const rest = (isChosen: boolean, meanwhile: () => void) => {
    // The order is that of a real rest: off, 20 seconds in which something happens, on again, 2
    // seconds to start, then the first picture. Without the fresh times set at the end, the codes
    // would be long gone.
    rerender({ isActive: false, isChosen });
    now += 20_000;
    act(meanwhile);
    rerender({ isActive: true });
    now += 2000;
    result.current.onPicture();
  };
  const closeDetails = () => rest(true, () => set({ detectedBarcode: null }));
  return { closeDetails, rest, see };
}

test('a product that stays in view opens once, and again when it has been away', async () => {
  const { closeDetails, see } = startCamera();
  await see(YOGURT, YOGURT);
  closeDetails();
  await see(...Array<string>(10).fill(YOGURT));
  expect(opened).toEqual([YOGURT]);
  // With the 300 ms in `see` the code has been away for 2300 ms, more than 1500, so it opens anew.
  now += 2000;
  await see(YOGURT);
  expect(opened).toEqual([YOGURT, YOGURT]);
});

test('of two products in view each opens once', async () => {
  const { closeDetails, see } = startCamera();
  // Milk is turned away while the yogurt is open and is not remembered, so it can open after the
  // details close.
  await see(YOGURT, MILK);
  closeDetails();
  await see(YOGURT, MILK);
  closeDetails();
  await see(YOGURT, MILK, YOGURT, MILK);
  expect(opened).toEqual([YOGURT, MILK]);
});

const saveFood = () => set({ usersCustomFoodItems: [sampleUserFood({ barcode: YOGURT })] });
const close = () => set({ detectedBarcode: null });

// The order of the steps matters. Saved while its barcode is still detected, the food stays known
// and has opened once. Closed first and then saved, it is forgotten and opens a second time.
test.each([
  ['after its form was left without saving', 1, true, [close]],
  ['after it was saved as an own food', 2, true, [close, saveFood]],
  ['after its details, in which it became an own food', 1, true, [saveFood, close]],
  ['after a look at another tab', 2, false, [close]],
  ['after a look at another tab, with its alert still to be answered', 1, false, []],
])('%s, a code in view has opened %i times', async (_, times, isChosen, steps) => {
  const { closeDetails, rest, see } = startCamera();
  await see(YOGURT);
  rest(isChosen, () => steps.forEach((step) => step()));
  // Without steps the alert outlasted the look at the other tab. It is closed here, and the code
  // must still be known.
  if (!steps.length) closeDetails();
  await see(YOGURT, YOGURT);
  expect(opened).toHaveLength(times);
});

test('what could not be looked up is tried again at once', async () => {
  const { see } = startCamera();
  isOnline = false;
  await see(YOGURT, YOGURT);
  expect(opened).toEqual([YOGURT, YOGURT]);
});
