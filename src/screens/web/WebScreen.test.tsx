import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking, Share } from 'react-native';

import { API_URL } from '@/constants/environment';
import { doLogin } from '@/data/start-up/doLogin';
import { getAccessToken } from '@/lib/auth/getAccessToken';
import { logger } from '@/lib/instrumentation/logger';
import { movedVideos } from '@/lib/storyblok/movedVideos';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import type { WebScreenParams } from '@/navigation/core/routes';
import { configuration } from '@/platform/configuration';
import { withStandIn } from '@test/withStandIn';

import { WebScreen } from './WebScreen';

const standIn = withStandIn();
/**
 * A spy without a replacement: the real logger still runs, and the test without a connection reads
 * the recorded calls.
 */
const logError = jest.spyOn(logger, 'error');

beforeAll(() => doLogin('ann@example.com', 'sample-password'));

const Stack = createStack();
const Home = () => null;

/**
 * Two routes are given, so the web screen lies on top of Home. Without Home below it, a goBack
 * from the page would have nowhere to lead.
 */
function open(params: WebScreenParams) {
  const state = { routes: [{ name: 'Home' }, { name: 'WebModal', params }] };
  render(
    <NavigationContainer initialState={state} ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={Home} name="Home" />
        <Stack.Screen component={WebScreen} name="WebModal" />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
/**
 * Waits because the screen shows a loading indicator until it has a source. The cast is needed
 * since the query is typed for components, while the web view is looked up by its name as a
 * string.
 */
const findPage = () => waitFor(() => screen.root.findByType('WebView' as never));
const currentRoute = () => navigationRef.getCurrentRoute()?.name;

/**
 * Imitates the event of a web view: the message as JSON text, with the address of the page that
 * sent it. Awaiting a settled promise lets waiting promise callbacks run before the test goes on
 * to its expectations.
 */
async function say(message: object, url = API_URL) {
  fireEvent(await findPage(), 'message', { nativeEvent: { data: JSON.stringify(message), url } });
  await Promise.resolve();
}

test("a member's page is obeyed as long as it is the web app's", async () => {
  open({ url: '/labs', shouldAuthenticate: true, shouldHandleMessagesFromWebApp: true });
  const page = await findPage();
  expect(page.props.source).toEqual({ html: expect.stringContaining('/labs of Ann'), baseUrl: API_URL });

  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const enroll = (url: string) => say({ command: 'openEnrollmentInBrowser', data: { url } });
  // Two near misses: the right path on another site, and the right site with a path that merely
  // begins alike. Neither may reach openURL.
  await enroll('https://example.com/pro/clients/join');
  await enroll(`${API_URL}/pro/clients/joined`);
  expect(openURL).not.toHaveBeenCalled();
  // The query is no part of the pathname, so a token behind it doesn't spoil the match.
  await enroll(`${API_URL}/pro/clients/join?token=a`);
  expect(openURL).toHaveBeenCalledTimes(1);

  // The same command is sent twice and differs only in its sender, so the sender's address alone
  // decides that the first is ignored and the second goes back.
  await say({ command: 'goBack' }, 'https://example.com');
  expect(currentRoute()).toBe('WebModal');
  await say({ command: 'goBack' });
  await waitFor(() => expect(currentRoute()).toBe('Home'));
});

test('a request that is led on to another site tells it no token, and its page is not obeyed', async () => {
  open({ url: '/elsewhere', shouldAuthenticate: true, shouldHandleMessagesFromWebApp: true });
  const { source } = (await findPage()).props;
  expect(standIn().requests.at(-1)).toEqual({ name: 'another site', variables: { hasToken: false } });
  // Speaks from the address the page was given as its base, so the refusal is tested for the page
  // just as the screen shows it.
  await say({ command: 'goBack' }, source.baseUrl);
  expect(currentRoute()).toBe('WebModal');
});

test('without a connection the member reads so and can try again, and the log keeps the token out', async () => {
  // Has to come before open(), because rendering the screen starts the request.
  standIn().fail({ on: 'pass-through', offline: true });
  open({ url: '/labs', shouldAuthenticate: true });
  const tryAgain = await screen.findByText('Try again');
  // Turns the logged calls into one text, which is searched first for the message and then for the
  // token.
  const lines = JSON.stringify(logError.mock.calls);
  expect(lines).toContain('Error fetching Android HTML');
  expect(lines).not.toContain(await getAccessToken());
  // The press must end in a page, which proves that a retry loads anew instead of keeping the old
  // failure.
  fireEvent.press(tryAgain);
  await findPage();
});

test('a film that has moved opens and is shared at its new address', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  // Takes the first entry of the map, so the test isn't tied to a particular film. The default
  // keeps the destructuring from throwing when there is no entry.
  const [[id, film] = []] = Object.entries(movedVideos);
  const address = `${configuration.VIDEO_PLAYER_URL}/${film?.playbackId}`;
  open({ url: `https://vimeo.com/${id}`, title: 'A film' });
  const page = await findPage();
  expect(page.props).toMatchObject({ source: { uri: address }, allowsFullscreenVideo: true });
  fireEvent.press(screen.getByLabelText('Share'));
  // No shareUrl was passed, so what is shared is the page's own address, after it has been
  // resolved.
  expect(JSON.stringify(share.mock.calls)).toContain(address);
});
