import { type Actor, createActor, waitFor } from 'xstate';

import { queryClient } from '@/data/backend/queryClient';
import { useSession } from '@/data/session/useSession';
import { getMe } from '@/data/user/getMe';
import { sendKeptUserValues } from '@/data/user/keptUserValues';
import { setRemoteValue } from '@/data/user/setRemoteValue';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { Storage } from '@/lib/auth/Storage';
import { delay } from '@/lib/promiseHelper';
import { AppStorage } from '@/lib/storage/AppStorage';
import { withStandIn } from '@test/withStandIn';

import { type OnboardEvent, OnboardMachine } from './OnboardMachine';
import { StartupMachine } from './StartupMachine';
import { readSnapshot, storeSnapshot } from './storedSnapshot';

const standIn = withStandIn();
/**
 * The same key as in storedSnapshot, so that tests can look at the stored text and replace it.
 */
const KEY = 'start-up-machine-state';

function openLogInPage() {
  const actor = createActor(StartupMachine).start();
  actor.send({ type: 'LOG_IN' });
  return actor;
}
const submit = (actor: Actor<typeof StartupMachine>, email: string, password = 'sample-password') =>
  actor.send({ type: 'SUBMIT_CREDS', email, password });
/**
 * The actor is not started, so the restored state can be read without its invoked work running.
 */
const restart = () => createActor(StartupMachine, { snapshot: readSnapshot() });

afterEach(async () => {
  await useSession.getState().deleteSession();
  await Storage.forget();
  queryClient.clear();
  AppStorage.clearDb();
});

test('a refused sign-in shows why, and the next one leads a finished member to the app', async () => {
  const actor = openLogInPage();
  submit(actor, 'ann@example.com', 'wrong-password');
  await waitFor(actor, (state) => Boolean(state.context.errors));
  expect(actor.getSnapshot().context.errors).toHaveProperty('message', 'Incorrect username or password.');

  submit(actor, ' Ann@Example.COM ');
  // clearErrors runs with the transition itself, so the old message is gone before the new sign-in
  // has an outcome.
  expect(actor.getSnapshot().context.errors).toBeUndefined();
  await waitFor(actor, (state) => state.matches('Complete'));
});

test('during a sign-in no password is stored, and the next start shows the sign-in page', () => {
  const actor = openLogInPage();
  submit(actor, 'ann@example.com');
  // Sending is synchronous and the sign-in has not settled yet, so this stores a machine that is
  // in SigningIn with the credentials in hand.
  storeSnapshot(actor);
  expect(AppStorage.getString(KEY)).not.toMatch(/sample-password|ann@/);
  expect(
    restart()
      .getSnapshot()
      .matches({ Authorizing: { LogInPage: 'Ready' } }),
  ).toBe(true);
  actor.stop();
});

test('a stored state that means nothing any more starts on the welcome page', () => {
  // The first text parses but names a state that the machine does not have; the second makes
  // JSON.parse throw. readSnapshot returns undefined for both, so the machine starts afresh.
  for (const text of ['{"value":"Gone","status":"active","context":{}}', 'no JSON']) {
    AppStorage.setString(KEY, text);
    expect(restart().getSnapshot().matches({ Authorizing: 'Welcome' })).toBe(true);
  }
});

test('a new member goes through the steps that are left, and may go back over them only', async () => {
  const login = openLogInPage();
  submit(login, 'ben@example.com');
  await waitFor(login, (state) => state.matches('Onboarding'));
  // A second onboarding machine beside the one that the login actor runs, so that its steps can be
  // driven and read directly.
  const actor = createActor(OnboardMachine, { input: {} }).start();
  await waitFor(actor, (state) => !state.matches('Loading'));
  const send = (...types: ('NEXT' | 'BACK' | 'SKIP')[]) => types.forEach((type) => actor.send({ type }));
  const can = (type: 'NEXT' | 'BACK') => actor.getSnapshot().can({ type });

  expect(actor.getSnapshot().value).toEqual({ Intro: 'Welcome' });
  expect(can('BACK')).toBe(false);
  send('NEXT', 'NEXT');
  expect(actor.getSnapshot().value).toEqual({ Demographics: 'Sex' });
  // A bare NEXT is refused on this step until the event brings the sex along.
  expect(can('NEXT')).toBe(false);
  actor.send({ type: 'NEXT', sex: 'male' });
  send('NEXT', 'NEXT', 'SKIP');
  expect(actor.getSnapshot().value).toBe('HealthkitConnection');
  // Events of the kind the loader sends may also arrive during the steps. With these two flags
  // set, the disclaimer is the next step left.
  actor.send({ type: 'FINISHED_ONBOARDING', healthPermissionsSeen: true });
  actor.send({ type: 'FINISHED_ONBOARDING', hasPushNotificationsSetUp: true });
  expect(actor.getSnapshot().value).toBe('TideraHealthDisclaimer');
  // Going back passes over the health and notification steps, which are now done, and lands on the
  // last demographics step.
  send('BACK');
  expect(actor.getSnapshot().value).toEqual({ Demographics: 'Weight' });
  send('NEXT');
  actor.send({ type: 'FINISHED_ONBOARDING', hasSeenDisclaimer: true });
  send('NEXT', 'NEXT');
  expect(actor.getSnapshot().status).toBe('done');
  // Writing to the backend goes on after the machine is done, so the test polls until two writes
  // have arrived.
  const stored = () => standIn().requests.filter(({ name }) => name === 'SetUserValue');
  while (stored().length < 2) await delay(10);
});

test('set-up tasks end the steps, and answers can be changed later', async () => {
  const actor = openLogInPage();
  submit(actor, 'ben@example.com');
  await waitFor(actor, (state) => state.matches('Onboarding'));
  // The child is looked up anew for each event, because Onboarding and EditingDemographics each
  // run their own machine under this one id. Once it has ended, further events go nowhere.
  const send = (...events: OnboardEvent[]) =>
    events.forEach((event) => actor.getSnapshot().children.OnboardMachine?.send(event));
  send({ type: 'SETUP_TASKS_FOUND' });
  expect(actor.getSnapshot().matches('Complete')).toBe(true);

  const leave = { type: 'BACK' } as const;
  const goOn = { type: 'NEXT' } as const;
  actor.send({ type: 'EDIT_DEMOGRAPHICS' });
  send(goOn); // The sex is not known yet.
  expect(actor.getSnapshot().children.OnboardMachine?.getSnapshot().can(goOn)).toBe(false);
  // The first NEXT answers the question and the second moves one step on, which still leaves one
  // step before Complete.
  send({ type: 'NEXT', sex: 'male' }, goOn);
  expect(actor.getSnapshot().matches('EditingDemographics')).toBe(true);
  send(goOn);
  expect(actor.getSnapshot().matches('Complete')).toBe(true);
  actor.send({ type: 'EDIT_DEMOGRAPHICS' });
  // BACK on the first step ends the editing instead of being refused.
  send(leave);
  expect(actor.getSnapshot().matches('Complete')).toBe(true);
});

test('the end of the steps reaches the backend, also when it is refused at first and at later steps', async () => {
  const KEY_OF_END = 'hybrid_user_onboarding';
  // Overwrites the value with an empty object, so that a later "true" can only come from a new
  // write.
  const forget = () => setRemoteValue(KEY_OF_END, {});
  const readEnd = async () => new Map(Object.entries((await getMe()).me.userValues ?? {})).get(KEY_OF_END);
  const waitForEnd = async () => {
    while (!JSON.stringify(await readEnd()).includes('true')) await delay(50);
  };
  await signInWithPassword('ben@example.com', 'sample-password');
  await forget();
  const actor = createActor(StartupMachine).start();
  const send = (...events: OnboardEvent[]) =>
    events.forEach((event) => actor.getSnapshot().children.OnboardMachine?.send(event));

  // Goes from Authorizing straight to Onboarding, without doLogin, as the member is signed in
  // already.
  actor.send({ type: 'SESSION_FOUND' });
  // The first write is refused, so the wait below ends only if the value is sent again.
  standIn().fail({ on: 'SetUserValue', status: 502, times: 1 });
  send({ type: 'SETUP_TASKS_FOUND' });
  await waitForEnd();

  await forget();
  actor.send({ type: 'EDIT_DEMOGRAPHICS' });
  send({ type: 'BACK' });
  // Gives a write time to arrive, since the next line expects that leaving by BACK has caused
  // none.
  await delay(50);
  expect(await readEnd()).toEqual({});
  actor.send({ type: 'EDIT_DEMOGRAPHICS' });
  send({ type: 'NEXT', sex: 'male' }, { type: 'NEXT' }, { type: 'NEXT' });
  await waitForEnd();
});

test('what the backend could not be told before the app was closed is told at the next start', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  await setRemoteValue('hybrid_user_onboarding', {});
  // Stands for a value that an earlier run of the app kept but did not deliver.
  AppStorage.setString('keptUserValues', '{"hybrid_user_onboarding":{"complete":true}}');
  sendKeptUserValues();
  // The kept values shrink to an empty object once the backend has taken them.
  while (AppStorage.getString('keptUserValues') !== '{}') await delay(10);
  expect((await getMe()).me.userValues).toMatchObject({ hybrid_user_onboarding: { complete: true } });
});

test('a member whose last answer has not reached the backend yet is not led through the steps again', async () => {
  await signInWithPassword('ben@example.com', 'sample-password');
  await setRemoteValue('hybrid_user_onboarding', {});
  // Drops any cached answer about the member, so the loader has to ask the backend, which now
  // holds an empty value.
  queryClient.clear();
  // The loader lays kept values over the backend's, so complete: true wins over the empty object
  // and the steps are passed over.
  AppStorage.setString('keptUserValues', '{"hybrid_user_onboarding":{"complete":true}}');
  const actor = createActor(StartupMachine).start();
  actor.send({ type: 'SESSION_FOUND' });
  const state = await waitFor(actor, ({ value }) => value === 'Complete', { timeout: 3000 });
  expect(state.value).toBe('Complete');
  AppStorage.removeItem('keptUserValues');
});
