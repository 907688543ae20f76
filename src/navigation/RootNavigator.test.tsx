import '@test/signedOutPhone';
import { act, render, waitFor } from '@testing-library/react-native';
import * as WebBrowser from 'expo-web-browser';
import { Linking } from 'react-native';

import { StartupMachine } from '@/data/start-up/StartupMachine';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { MeContext } from '@/data/user/useMe';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { navigationRef } from '@/navigation/core/navigationRef';

import { RootNavigator } from './RootNavigator';
import { rootRoutes } from './rootRoutes';
import { settingsRoutes } from './settingsRoutes';

jest.mock('expo-linking', () => ({ createURL: () => 'tiderahealth:///' }));
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => {}),
}));

const Empty = () => null;
settingsRoutes.push({ name: 'SettingsRoot', getComponent: () => Empty });
settingsRoutes.push({ name: 'Personalization', getComponent: () => Empty });
rootRoutes.push({ name: 'LoggingWithMacros', getComponent: () => Empty });
rootRoutes.push({ name: 'LoggingNonFood', getComponent: () => Empty });

const noMember = {
  me: null,
  backendError: null,
  clearBackendError: () => {},
  refetchMe: async () => {},
  isFetched: true,
};
const snapshot = StartupMachine.getPersistedSnapshot(
  StartupMachine.resolveState({ value: 'Complete', context: {} }),
);

/** Starts the signed-in app with a link or without. */
async function start(url: string | null = null) {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  render(
    <ThemeProvider>
      <StartupMachineContext.Provider options={{ snapshot }}>
        <FeatureFlagsContextProvider>
          <MeContext value={noMember}>
            <RootNavigator />
          </MeContext>
        </FeatureFlagsContextProvider>
      </StartupMachineContext.Provider>
    </ThemeProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
}
/** The phone hands the open app a link. */
const follow = (url: string) => act(() => jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url }));
const current = () => navigationRef.getCurrentRoute();

/** The present screen, and those that the way back leads over. */
function wayBack() {
  const names = [current()?.name];
  while (navigationRef.canGoBack()) {
    act(() => navigationRef.goBack());
    names.push(current()?.name);
  }
  return names;
}

const PERSONALIZATION = ['Personalization', 'SettingsRoot', 'MoreHome', 'NowRoot'];

test('a link opens its screen with a way back, from a closed and from an open app', async () => {
  await start('tiderahealth://profile-info');
  expect(wayBack()).toEqual(PERSONALIZATION);
  follow('tiderahealth://profile-info');
  expect(wayBack()).toEqual(PERSONALIZATION);
});

test.each([
  ['now/nothing/here', 'NotFound', undefined],
  ['glucose-game', 'NotFound', undefined],
  ['log/search/false', 'LoggingWithMacros', { mode: 'search', isQuickLog: false }],
  ['new/NOTE/text/1700000000000', 'LoggingNonFood', { type: 'NOTE', note: 'text', timestamp: 1700000000000 }],
  ['new/NOTE/text/soon', 'LoggingNonFood', { type: 'NOTE', note: 'text', timestamp: undefined }],
  ['pro/clients/join?token=abc', 'ClientInvitation', { token: 'abc' }],
  ['pro/clients/joined', 'NowRoot', undefined],
  ['labs', 'MoreHome', undefined],
  ['habits', 'NowRoot', undefined],
  ['now/dashboard/dexcom', 'NowRoot', { 'connect-sensor': 'dexcom' }],
])('the path %s leads to %s with %j', async (path, name, params) => {
  await start(`tiderahealth://${path}`);
  expect(current()?.name).toBe(name);
  expect(current()?.params).toEqual(params);
});

test('a link to the blog opens it in the browser', async () => {
  await start('tiderahealth://blog/sleep?in_app=0');
  expect(current()?.name).toBe('NowRoot');
  expect(WebBrowser.openBrowserAsync).toHaveBeenCalledWith(
    expect.stringMatching(/\/blog\/sleep\?in_app=1$/),
    expect.anything(),
  );
});
