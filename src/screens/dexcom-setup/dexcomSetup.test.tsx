/*
 * Plays the linking of an account against a fake status, fake timers and a focus that the test
 * triggers by hand. The helper comeBack makes one whole round: press, focus, loading, answer,
 * delay. The tests string such rounds together and read the texts on the page.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { OnboardingDexcomG6ConnectAccounts } from './_components/OnboardingDexcomG6ConnectAccounts';

/**
 * The mocked hook returns this same object each time, so a change to it takes effect with the next
 * render.
 */
const mockStatus = { getDexcomSensorStatus: jest.fn(), isDexcomConnected: false, loading: false };
let mockFocus: () => void;
jest.mock('@/data/sensors/useDexcomIsConnected', () => ({ useDexcomIsConnected: () => mockStatus }));
jest.mock('@/navigation/core/useNavigateToWebScreen', () => ({ useNavigateToWebScreen: () => () => {} }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // Stores the latest effect instead of running it, so that a test decides when the screen gets
  // focus.
  useFocusEffect: (effect: () => void) => (mockFocus = effect),
}));
jest.mock('@/design-system/headers/useHeaderHeightPatched', () => ({ useHeaderHeightPatched: () => 56 }));

const onNext = jest.fn();
const page = () => <OnboardingDexcomG6ConnectAccounts onNext={onNext} />;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

/** Goes to the account page and back; then the backend answers. */
async function comeBack(view: ReturnType<typeof render>, isConnected: boolean) {
  fireEvent.press(screen.getByTestId('onboardingDexcomConnectAccounts.getStartedButton'));
  act(() => mockFocus());
  // The render with loading set is needed: the hook's effect runs again only when loading or
  // isDexcomConnected changes, and a second failure in a row would otherwise go unnoticed.
  mockStatus.loading = true;
  view.rerender(page());
  expect(screen.getByText('CONNECTING...')).toBeTruthy();
  Object.assign(mockStatus, { isDexcomConnected: isConnected, loading: false });
  view.rerender(page());
  await wait(1500);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  Object.assign(mockStatus, { isDexcomConnected: false, loading: false });
});

test('asks only after the account page was open, and goes on by itself once the account is linked', async () => {
  const view = render(page());
  act(() => mockFocus());
  expect(mockStatus.getDexcomSensorStatus).not.toHaveBeenCalled();
  await comeBack(view, true);
  expect(mockStatus.getDexcomSensorStatus).toHaveBeenCalledTimes(1);
  expect(screen.getByText('SUCCESS!')).toBeTruthy();
  expect(onNext).not.toHaveBeenCalled();
  // The 1500 ms before the success text have already passed in comeBack; the page moves on within
  // a further 2000 ms.
  await wait(2000);
  expect(onNext).toHaveBeenCalledTimes(1);
});

test('says after the third attempt that it did not work, and counts anew after that', async () => {
  const view = render(page());
  await comeBack(view, false);
  await comeBack(view, false);
  expect(screen.getByText('NOT CONNECTED')).toBeTruthy();
  await comeBack(view, false);
  expect(screen.getByText('Try again')).toBeTruthy();
  // The press inside this round resets the count from 3 to 0, so this failure is the first again
  // and the button is back to its opening words.
  await comeBack(view, false);
  expect(screen.getByText('Get started')).toBeTruthy();
});
