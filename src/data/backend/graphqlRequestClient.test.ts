import { useAppUpdateStore } from '@/data/app-update/useAppUpdateStore';
import { getMe } from '@/data/user/getMe';
import { setRemoteValue } from '@/data/user/setRemoteValue';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { Storage } from '@/lib/auth/Storage';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

const standIn = withStandIn({ accessTokenSeconds: 2 });
const signIn = () => signInWithPassword('ann@example.com', 'sample-password');
const asked = (name: string) => standIn().requests.filter((request) => request.name === name).length;

test('without a session nothing is sent', async () => {
  await expect(getMe()).rejects.toThrow('no_access_token: The user is not authenticated');
  expect(asked('GetMe')).toBe(0);
});

test('twenty requests with an expired token share one refresh', async () => {
  await signIn();
  // Tokens live for 2 seconds here, so after 2.1 seconds all twenty requests find an expired one.
  await delay(2100);
  const before = asked('InitiateAuth');
  const answers = await Promise.all(Array.from({ length: 20 }, getMe));
  expect(answers.map(({ me }) => me.firstName)).toEqual(Array(20).fill('Ann'));
  expect(asked('InitiateAuth')).toBe(before + 1);
});

test('a question whose connection breaks is asked once more, a write is not', async () => {
  await signIn();
  const [questions, writes] = [asked('GetMe'), asked('SetUserValue')];
  standIn().fail({ on: '*', offline: true });
  await getMe();
  standIn().fail({ on: '*', offline: true });
  await expect(setRemoteValue('glucose_game', 1)).rejects.toThrow('Network request failed');
  // The broken GetMe and its repeat make 2. SetUserValue was sent once and failed, since a repeat
  // could write twice.
  expect([asked('GetMe') - questions, asked('SetUserValue') - writes]).toEqual([2, 1]);
});

test('a failure has a plain message and shows nothing of the request', async () => {
  await signIn();
  // A query is tried twice, so both tries have to break before the caller sees the failure.
  standIn().fail({ on: 'GetMe', offline: true, times: 2 });
  await expect(getMe()).rejects.toThrow(/^Network request failed$/);
  standIn().fail({ on: 'GetMe', status: 502 });
  await expect(getMe()).rejects.toThrow(/^Backend error \(Code: 502\)$/);
  expect(useAppUpdateStore.getState().shouldShowUpdateScreen).toBe(false);

  standIn().fail({ on: 'GetMe', code: 'APP_VERSION_NOT_SUPPORTED' });
  const error: object = await getMe().then(
    () => ({}),
    (reason) => reason,
  );
  // Spreading copies only enumerable properties, which leaves out the message checked elsewhere.
  // What remains must hold neither headers nor variables nor the query.
  expect({ ...error }).toEqual({
    name: 'BackendError',
    response: {
      status: 200,
      errors: [
        {
          message: 'APP_VERSION_NOT_SUPPORTED',
          path: ['me'],
          extensions: { code: 'APP_VERSION_NOT_SUPPORTED' },
        },
      ],
    },
  });
  expect(useAppUpdateStore.getState().shouldShowUpdateScreen).toBe(true);
});

test('an answer that comes after the sign-out reaches nobody', async () => {
  await signIn();
  standIn().fail({ on: 'GetMe', delayMs: 200 });
  const late = getMe();
  // The sign-out falls between the sending and the answer, which is held back for 200 ms.
  await delay(100);
  await Storage.forget();
  await expect(late).rejects.toThrow('The member has signed out.');
});
