/*
 * Renders the header inside the real feature flag provider and walks it through its banners in
 * order of rank. Two outside sources are steered by hand: answer plays the flags client, and
 * setOnline plays the network watcher. The test is one long story in which each step builds on the
 * state that the last one left.
 */
import '@test/signedOutPhone';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';

import { useSetPosthogLoaded } from '@/lib/feature-flags/FeatureFlagsContext';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { watchNetworkState } from '@/platform/network';

import { useNowHeader } from './useNowHeader';

// The mocked watcher reports nothing by itself. Its recorded calls hold the listeners, which
// setOnline calls later.
jest.mock('@/platform/network', () => ({ watchNetworkState: jest.fn(() => () => {}) }));

// It needs the navigation.
jest.mock('./PromptBanner', () => ({ PromptBanner: () => 'Prompt' }));
jest.mock('@/data/user/useMe', () => ({ useMe: () => ({ me: { hasAccessToDietitians: true } }) }));
/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables whose
 * names begin with mock, so the prefix must stay.
 */
const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
}));

const OFFLINE = 'You are offline. Some functionality might be limited.';
const network = jest.mocked(watchNetworkState);
let setClient: ReturnType<typeof useSetPosthogLoaded>;

/**
 * The setter exists only inside the provider, so the effect hands it out to answer. It must be
 * rendered before answer is called.
 */
function Screen() {
  const setPosthogLoaded = useSetPosthogLoaded();
  useEffect(() => {
    setClient = setPosthogLoaded;
  });
  return useNowHeader();
}

/** The flags service, which tells whether there is an outage and in which words. */
function answer(isOutage: boolean, message?: string) {
  // The listener is called at once on subscribing, as if the flags had already arrived. Other
  // flags read false, and without a message the payload is undefined.
  act(() =>
    setClient({
      onFeatureFlags: (listener) => {
        listener();
        return () => {};
      },
      getFeatureFlag: (key) => key === 'mobile_outage_message' && isOutage,
      getFeatureFlagPayload: () => message && { title: 'Outage', message },
      reloadFeatureFlags: () => {},
    }),
  );
}

/**
 * Each watcher registered so far is told, within act so that the updates are applied. isConnected
 * stays true; the reachability alone changes.
 */
const setOnline = (isInternetReachable: boolean) =>
  act(() => network.mock.calls.forEach(([tell]) => tell({ isConnected: true, isInternetReachable })));

test('an outage goes before a lost connection, until its notice is closed or changes', async () => {
  jest.useFakeTimers();
  render(<Screen />, { wrapper: FeatureFlagsContextProvider });
  setOnline(false);
  // The offline notice is delayed: it is not there after 900 ms but is after 1100 ms in all.
  act(() => jest.advanceTimersByTime(900));
  expect(screen.queryByText(OFFLINE)).toBeNull();
  act(() => jest.advanceTimersByTime(200));
  expect(screen.getByText(OFFLINE)).toBeVisible();

  answer(true, 'Scores are late.');
  expect(screen.getByText('Scores are late.')).toBeVisible();
  expect(screen.queryByText(OFFLINE)).toBeNull();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText('Scores are late.')).toBeNull();
  // The phone is still offline here, yet the closed outage keeps its place and the offline notice
  // stays away.
  expect(screen.queryByText(OFFLINE)).toBeNull();

  // A new message shows again although the earlier one was closed.
  answer(true, 'Scores are back soon.');
  expect(screen.getByText('Scores are back soon.')).toBeVisible();
  answer(false);
  expect(screen.getByText(OFFLINE)).toBeVisible();

  setOnline(true);
  // The clock is moved on before the dietitian banner is looked for, which leaves time for a
  // delayed change back to online.
  act(() => jest.advanceTimersByTime(1100));
  fireEvent.press(screen.getByText(/registered dietitian/));
  expect(mockNavigate).toHaveBeenCalledWith('MoreTab', { screen: 'DietitianHome', initial: false });
  fireEvent.press(screen.getByLabelText('Close'));
  expect(screen.queryByText(/dietitian|Prompt/)).toBeNull();
});
