import { useSession } from '@/data/session/useSession';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { markSignOut } from '@/lib/auth/watchSignOut';
import { withStandIn } from '@test/withStandIn';

import {
  closeHelpScoutBeacon,
  identifyHelpScout,
  initHelpScout,
  logoutFromHelpScout,
  openHelpScoutBeacon,
  showHelpScoutContactForm,
  useSupportChatStore,
} from './helpScout';

const standIn = withStandIn();
const asked = () => standIn().requests.filter(({ name }) => name === 'GenerateHelpScoutSignature').length;
const shown = () => useSupportChatStore.getState().page?.html;
const identify = (email: string) =>
  identifyHelpScout({
    email,
    name: 'Ben </script>',
    latestOS: '',
    latestOSVersion: '',
    latestAppVersion: '',
  });

beforeAll(async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  useSession.setState({ loggedIn: true });
});
// Signing out comes first: identifying the same email again would otherwise keep the signature of
// the test before.
beforeEach(() => {
  logoutFromHelpScout();
  identify('ben@example.com');
  standIn().requests.length = 0;
});

// Must run before the test that calls initHelpScout, since signing out does not reset the beacon
// id.
test('help opens also where the app has failed before it prepared the chat', async () => {
  await openHelpScoutBeacon();
  expect(shown()).toContain('stand-in-us');
});

test('two quick presses share one signature, with which the chat knows the member', async () => {
  initHelpScout(true);
  // The first call stores its pending request before it waits, so the second finds and awaits the
  // same one.
  await Promise.all([openHelpScoutBeacon(), openHelpScoutBeacon()]);
  expect(asked()).toBe(1);
  expect(shown()).toContain('stand-in-uk');
  expect(shown()).toContain('"signature"');
  expect(shown()).not.toContain('Ben </script>');

  closeHelpScoutBeacon();
  // The same email keeps the identity and with it the signature, so opening again sends no
  // request.
  identify('ben@example.com');
  await openHelpScoutBeacon();
  expect(asked()).toBe(1);
});

test('who signs out while the signature is on its way sees no chat', async () => {
  // The delay keeps the request pending while the sign-out is marked, so opening ends before it
  // sets a page.
  standIn().fail({ on: 'GenerateHelpScoutSignature', delayMs: 200 });
  const opened = openHelpScoutBeacon();
  markSignOut();
  await opened;
  expect(shown()).toBeUndefined();
});

// Only an undefined subject skips the form; an empty one still fills it in and goes to it.
test('a message without a subject opens the form, too', async () => {
  await showHelpScoutContactForm('', 'My sensor fell off');
  expect(shown()).toContain('My sensor fell off');
  expect(shown()).toContain('/ask/');
});

test('without a signature the form opens all the same, and the next press asks again', async () => {
  standIn().fail({ on: 'GenerateHelpScoutSignature', code: 'NOT_FOUND' });
  await showHelpScoutContactForm('Error switching sensor', 'It says no');
  expect(shown()).toContain('Error switching sensor');
  expect(shown()).not.toContain('"signature"');
  // A failed signature is not kept, so this press requests a new one.
  await openHelpScoutBeacon();
  expect(shown()).toContain('"signature"');
});
