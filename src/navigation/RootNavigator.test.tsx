/*
 * Tests the whole navigator from the outside: which screen a link leads to, which screens lie
 * behind it, and what happens when the member changes. `start` renders the app as signed in, with
 * or without a first link, `follow` hands a link to the open app, and `wayBack` lists the screens
 * on the way out. Most screens are replaced by empty ones, so the tests are about routes and not
 * about content.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import Constants from 'expo-constants';
import * as WebBrowser from 'expo-web-browser';
import { Linking, Text } from 'react-native';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { queryClient } from '@/data/backend/queryClient';
import { MemberGlucoseStatusContext } from '@/data/sensors/useMemberGlucoseStatus';
import { StartupMachine } from '@/data/start-up/StartupMachine';
import { StartupMachineContext } from '@/data/start-up/StartupMachineContext';
import { MeContext } from '@/data/user/useMe';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { delay } from '@/lib/promiseHelper';
import { isAtHome } from '@/navigation/core/isAtHome';
import { navigationRef } from '@/navigation/core/navigationRef';
import { useLeaveGuard } from '@/navigation/core/useLeaveGuard';
import { useLoggingPopupMenuState } from '@/navigation/core/useLoggingPopupMenuState';
import { noMember } from '@test/noMember';

import { deepLinkConfig } from './deepLinkConfig';
import { moreRoutes } from './moreRoutes';
import { RootNavigator } from './RootNavigator';
import { rootRoutes } from './rootRoutes';
import { settingsRoutes } from './settingsRoutes';
import { todayRoutes } from './todayRoutes';
import { trendsRoutes } from './trendsRoutes';

// They need the whole app around them.
jest.mock('./RootEffects', () => ({ RootEffects: () => null }));
jest.mock('@/components/assistant/AssistantHost', () => ({ AssistantHost: () => null }));
// Gives the app the same scheme that the links in these tests begin with.
jest.mock('expo-linking', () => ({ createURL: () => 'tiderahealth:///' }));
// The rest of the module stays real. Only the call that would open a browser is replaced, so that
// its address can be checked.
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => {}),
}));

const Empty = () => null;
todayRoutes.NowRoot.getComponent = () => Empty;
trendsRoutes.TrendsHome.getComponent = () => Empty;
/**
 * Stands for the question to the member. It receives the function that goes on with leaving, and a
 * test calls that one to answer yes.
 */
const ask = jest.fn<void, [() => void]>();
/**
 * A screen that never lets itself be closed without asking.
 */
function Unsaved() {
  useLeaveGuard({ mustAsk: () => true, ask });
  return null;
}
todayRoutes.DayReview.getComponent = () => Unsaved;
// `Settings` keeps its real component, because the screens of `settingsRoutes` are reached through
// it.
for (const [name, screen] of [...Object.entries(moreRoutes), ...Object.entries(settingsRoutes)])
  if (name !== 'Settings') screen.getComponent = () => Empty;
for (const [name, screen] of Object.entries(rootRoutes))
  if (/^(Learn|Logging|library)/.test(name)) screen.getComponent = () => Empty;

/**
 * A start-up machine that is already `Complete`, so the app begins signed in without going through
 * the steps before.
 */
const snapshot = StartupMachine.getPersistedSnapshot(
  StartupMachine.resolveState({ value: 'Complete', context: {} }),
);

/**
 * Signs out and in by sending events to the machine. It stands beside the navigator, so its two
 * texts are there whichever screen is open.
 */
function Doors() {
  const { send } = StartupMachineContext.useActorRef();
  return (
    <>
      <Text onPress={() => send({ type: 'USER_LOG_OUT' })}>Leave</Text>
      <Text onPress={() => send({ type: 'SESSION_FOUND' })}>Enter</Text>
    </>
  );
}

/** The tabs note a change of focus a moment later. */
const go = (run: () => void) =>
  act(async () => {
    run();
    // A real wait inside `act`, so that updates made shortly after `run` are applied before the
    // test looks.
    await delay(1);
  });

/** The phone hands the open app a link. */
const follow = (url: string) => go(() => jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url }));

/** Starts the signed-in app with a link or without. */
async function start(url: string | null = null) {
  // The system answers with `null` when the app was not opened by a link.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValue(url);
  render(
    <ThemeProvider>
      <StartupMachineContext.Provider options={{ snapshot }}>
        <QueryClientProvider client={queryClient}>
          <FeatureFlagsContextProvider>
            <MeContext value={noMember}>
              <MemberGlucoseStatusContext value={{ hasActiveGlucose: false, hadGlucose: false }}>
                <RootNavigator />
              </MemberGlucoseStatusContext>
              <Doors />
            </MeContext>
          </FeatureFlagsContextProvider>
        </QueryClientProvider>
      </StartupMachineContext.Provider>
    </ThemeProvider>,
  );
  await waitFor(() => expect(navigationRef.isReady()).toBe(true));
  // Does nothing but wait, so that the changes of focus from the first render have settled too.
  await go(() => {});
}
const current = () => navigationRef.getCurrentRoute();

/** The present screen, and those that the way back leads over. */
async function wayBack() {
  // Starts with the present screen and adds one name after each step back. The app is left at its
  // outermost screen, which the tests use as the starting point for what follows.
  const names = [current()?.name];
  while (navigationRef.canGoBack()) {
    await go(() => navigationRef.goBack());
    names.push(current()?.name);
  }
  return names;
}

/**
 * From the linked screen outwards: settings, then the home of the More tab, then Today.
 */
const PERSONALIZATION = ['Personalization', 'SettingsRoot', 'MoreHome', 'NowRoot'];

test('a link opens its screen with a way back, from a closed and from an open app', async () => {
  await start('tiderahealth://profile-info');
  // Has to be read before `wayBack`, which moves the app.
  expect(isAtHome()).toBe(false);
  expect(await wayBack()).toEqual(PERSONALIZATION);
  expect(isAtHome()).toBe(true);
  await follow('tiderahealth://profile-info');
  expect(await wayBack()).toEqual(PERSONALIZATION);
});

// The first link opens the guarded screen. The second one leaves it in front until the function
// given to `ask` is called, and the count of 1 shows that going on does not ask again.
test('a link that closes a screen of the tab in front waits for the answer to its question', async () => {
  await start('tiderahealth://now/day-review');
  await follow('tiderahealth://now/dashboard');
  expect(current()?.name).toBe('DayReview');
  await go(() => ask.mock.lastCall?.[0]());
  expect(current()?.name).toBe('NowRoot');
  expect(ask).toHaveBeenCalledTimes(1);
});

test('a link opens its screen in front of the assistant and of the menu of (+)', async () => {
  await start();
  // Both are opened first, as either would otherwise cover the screen that the link leads to.
  act(() => {
    useAssistantStore.getState().openInbox();
    useLoggingPopupMenuState.getState().open();
  });
  await follow('tiderahealth://labs');
  expect(current()?.name).toBe('MetabolicPanelHome');
  expect(useAssistantStore.getState().isModalVisible).toBe(false);
  expect(useLoggingPopupMenuState.getState().isOpen).toBe(false);
});

// A single name from `wayBack` means that nothing lies behind the screen: the profile opened
// before is gone after leaving, and does not return on entering.
test('who signs in after another member begins at Today', async () => {
  await start('tiderahealth://profile-info');
  fireEvent.press(screen.getByText('Leave'));
  expect(await wayBack()).toEqual(['Welcome']);
  fireEvent.press(screen.getByText('Enter'));
  expect(await wayBack()).toEqual(['NowRoot']);
});

// Each row holds a path, the screen and its params. Values that do not fit are dropped and the
// screen opens all the same: `1e30` is a number but lies beyond the range of a JavaScript date, so
// the timestamp becomes undefined, as it does for `soon`. Of two titles the first counts. `%FF` is
// no valid UTF-8, yet it does not stop the link.
test.each([
  ['now/nothing/here', 'NotFound', undefined],
  ['glucose-game', 'NotFound', undefined],
  ['log/search/false', 'LoggingWithMacros', { mode: 'search', isQuickLog: false }],
  ['log/search/popup_menu', 'LoggingWithMacros', { mode: 'search', isQuickLog: false }],
  ['log/search?existingData=[object Object]', 'LoggingWithMacros', { mode: 'search' }],
  ['programs?recommendedHabits=[object Object]', 'ProgramSelection', undefined],
  ['programs?startProgramFlow=NONE', 'ProgramSelection', {}],
  ['my-data?screen=TrendDetails&initial=false&state=a&path=b&toString=c', 'TrendsHome', undefined],
  [
    'learn/sleep?title=Sleep&title=More%FF&isModal=false',
    'LearnContent',
    { slug: 'sleep', title: 'Sleep', isModal: false },
  ],
  ['new/NOTE/text/1700000000000', 'LoggingNonFood', { type: 'NOTE', note: 'text', timestamp: 1700000000000 }],
  ['new/NOTE/text/soon', 'LoggingNonFood', { type: 'NOTE', note: 'text', timestamp: undefined }],
  ['new/NOTE/text/1e30', 'LoggingNonFood', { type: 'NOTE', note: 'text', timestamp: undefined }],
  ['new/WATER_INTAKE/text', 'LoggingNonFood', { type: undefined, note: 'text' }],
  ['log/search?timestamp=1700000000000', 'LoggingWithMacros', { mode: 'search', timestamp: 1700000000000 }],
  ['pro/clients/join?token=abc', 'ClientInvitation', { token: 'abc' }],
  ['pro/clients/joined', 'NowRoot', undefined],
  ['labs', 'MetabolicPanelHome', undefined],
  ['habits', 'HabitSelection', undefined],
  ['now/dashboard/dexcom', 'NowRoot', { 'connect-sensor': 'dexcom' }],
])('the path %s leads to %s with %j', async (path, name, params) => {
  await start(`tiderahealth://${path}`);
  expect(current()?.name).toBe(name);
  expect(current()?.params).toEqual(params);
});

// Compares the paths in the Android intent filters with the routes. `/app/learn` becomes `learn`,
// and a filter without a path is left out.
test('every page that the phone hands to the app has a screen', () => {
  const { config, linking } = deepLinkConfig;
  const filters = Constants.expoConfig?.android?.intentFilters ?? [];
  const pages = filters
    .flatMap(({ data = [] }) => data)
    .flatMap(({ path }) => path?.replace(/^\/app\//, '') ?? []);
  const hasScreen = (path: string) => !!linking.getStateFromPath(path, config(false));
  // Guards the check below, which an empty list would pass.
  expect(pages).toContain('learn');
  // A page may need a further part, such as a slug, so it also counts when the path with `/some`
  // added has a screen.
  expect(pages.filter((page) => !hasScreen(page) && !hasScreen(`${page}/some`))).toEqual([]);
});

// The two slugs lead to different kinds of library screen, a story and a recipe, with the same way
// back.
test.each([
  ['activity-after-meal', 'library/story-show'],
  ['fajita-bowl', 'library/recipe-show'],
])('a link to %s opens it over the library', async (slug, name) => {
  await start(`tiderahealth://blog/${slug}`);
  expect(await wayBack()).toEqual([name, 'LibraryTab', 'MoreHome', 'NowRoot']);
});

// The app stays at Today, and the address goes to the browser with `in_app=0` turned into
// `in_app=1`.
test('a link to the blog opens it in the browser', async () => {
  await start('tiderahealth://blog/sleep?in_app=0');
  expect(current()?.name).toBe('NowRoot');
  expect(WebBrowser.openBrowserAsync).toHaveBeenCalledWith(
    expect.stringMatching(/\/blog\/sleep\?in_app=1$/),
    expect.anything(),
  );
});
