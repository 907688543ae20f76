import { act, renderHook } from '@testing-library/react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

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
  jest.spyOn(performance, 'now').mockImplementation(() => now);
  set({
    detectedBarcode: null,
    async setDetectedBarcode(_, barcode) {
      opened.push(barcode);
      if (isOnline) set({ detectedBarcode: barcode });
    },
  });
});

function startCamera() {
  const { rerender, result } = renderHook(useBarcodeReports, { initialProps: true });
  const see = async (...codes: string[]) => {
    for (const code of codes) {
      now += 300;
      await act(async () => result.current.codeScanner.onCodeScanned(code));
    }
  };
  /** The details are open for a while, and the camera needs another one for its picture. */
  const closeDetails = () => {
    rerender(false);
    now += 20_000;
    act(() => set({ detectedBarcode: null }));
    rerender(true);
    now += 2000;
    result.current.onPicture();
  };
  return { closeDetails, see };
}

test('a product that stays in view opens once, and again when it has been away', async () => {
  const { closeDetails, see } = startCamera();
  await see(YOGURT, YOGURT);
  closeDetails();
  await see(...Array<string>(10).fill(YOGURT));
  expect(opened).toEqual([YOGURT]);
  now += 2000;
  await see(YOGURT);
  expect(opened).toEqual([YOGURT, YOGURT]);
});

test('of two products in view each opens once', async () => {
  const { closeDetails, see } = startCamera();
  await see(YOGURT, MILK);
  closeDetails();
  await see(YOGURT, MILK);
  closeDetails();
  await see(YOGURT, MILK, YOGURT, MILK);
  expect(opened).toEqual([YOGURT, MILK]);
});

test('what could not be looked up is tried again at once', async () => {
  const { see } = startCamera();
  isOnline = false;
  await see(YOGURT, YOGURT);
  expect(opened).toEqual([YOGURT, YOGURT]);
});
