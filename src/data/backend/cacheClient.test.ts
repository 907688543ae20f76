import { SetUserValueDocument, VanityMetricsDocument } from '@/data/gql/graphql';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { unlessRefused } from './unlessRefused';

const standIn = withStandIn();
const KEY = 'normalised-cache';
const SAVED_MS = 1100;

/** The app as it starts, with what the cache had stored. */
async function startApp(stored?: string) {
  jest.resetModules();
  const { AppStorage } =
    jest.requireActual<typeof import('@/lib/storage/AppStorage')>('@/lib/storage/AppStorage');
  if (stored) AppStorage.setString(KEY, stored);
  const { prepareGraphQLClient } =
    jest.requireActual<typeof import('./prepareGraphQLClient')>('./prepareGraphQLClient');
  const client = await prepareGraphQLClient();
  const { signInWithPassword } = jest.requireActual<typeof import('@/lib/auth/signInWithPassword')>(
    '@/lib/auth/signInWithPassword',
  );
  await signInWithPassword('ann@example.com', 'sample-password');
  const { onSignOutEvent } = jest.requireActual<typeof import('@/data/session/signOutEvent')>(
    '@/data/session/signOutEvent',
  );
  const signOuts = jest.fn();
  onSignOutEvent(signOuts);
  const { resetMemberData } = jest.requireActual<typeof import('@/lib/memberData')>('@/lib/memberData');
  const { Storage } = jest.requireActual<typeof import('@/lib/auth/Storage')>('@/lib/auth/Storage');
  return {
    client,
    signOuts,
    stored: () => AppStorage.getString(KEY),
    signOut: () => Promise.all([Storage.forget(), resetMemberData()]),
  };
}
const query = { query: VanityMetricsDocument };
const mutation = {
  mutation: SetUserValueDocument,
  variables: { input: { key: 'challenge', value: 1 } },
};

let app: Awaited<ReturnType<typeof startApp>>;
beforeAll(async () => (app = await startApp()));

test.each([
  ['UNAUTHENTICATED', { code: 'UNAUTHENTICATED' }, 1],
  ['words in capitals', { code: 'NOT AUTHORIZED' }, 1],
  ['another refusal', { code: 'NOT_FOUND' }, 0],
  ['the HTTP status 401', { code: 'UNAUTHENTICATED', status: 401 }, 0],
])('%s signs the member out or not', async (_case, fault, times) => {
  standIn().fail({ on: 'VanityMetrics', ...fault });
  app.signOuts.mockClear();
  await app.client.query(query).catch(() => undefined);
  expect(app.signOuts).toHaveBeenCalledTimes(times);
});

test('a write that the backend refuses can be made to reject', async () => {
  const { client } = app;
  standIn().fail({ on: 'SetUserValue', code: 'NOT_FOUND', times: 2 });
  expect((await client.mutate(mutation)).errors).toHaveLength(1);
  await expect(unlessRefused(client.mutate(mutation))).rejects.toThrow('NOT_FOUND');
  await expect(unlessRefused(client.mutate(mutation))).resolves.toEqual({ setUserValue: 1 });
});

test('a question whose answer breaks off is asked once more, and a write never', async () => {
  const { client } = app;
  const asked = (name: string) => standIn().requests.filter((request) => request.name === name).length;
  const before = [asked('VanityMetrics'), asked('SetUserValue')];
  for (const on of ['VanityMetrics', 'SetUserValue'])
    standIn().fail({ on, offline: true, afterWork: true, times: 1 });
  expect((await client.query(query)).data).toHaveProperty('vanityMetrics');
  await expect(client.mutate(mutation)).rejects.toThrow('fetch failed');
  expect([asked('VanityMetrics') - before[0]!, asked('SetUserValue') - before[1]!]).toEqual([2, 1]);
});

test('the cache outlasts a restart and a lost network, but not a torn copy', async () => {
  const first = await startApp();
  const { data } = await first.client.query(query);
  await delay(SAVED_MS);

  const second = await startApp(first.stored());
  standIn().fail({ on: 'VanityMetrics', offline: true, times: 2 });
  const watched = second.client.watchQuery(query);
  await new Promise((resolve) => watched.subscribe({ error: resolve }));
  expect(watched.getCurrentResult()).toMatchObject({ data, error: { networkError: {} } });

  const third = await startApp(first.stored()?.slice(0, 40));
  expect(third.client.cache.extract()).toEqual({});
  expect(third.stored()).toBeUndefined();
});

test('views that come one after another share an answer, until something is written or forgotten', async () => {
  const { client } = await startApp();
  const asked = () => standIn().requests.filter(({ name }) => name === 'VanityMetrics').length;
  const before = asked();
  const open = async () => {
    const view = client.watchQuery({ ...query, fetchPolicy: 'cache-and-network' });
    await new Promise<void>((resolve) => view.subscribe(({ loading }) => !loading && resolve()));
    return view;
  };
  await open();
  const view = await open();
  expect(asked() - before).toBe(1);
  await view.refetch();
  expect(asked() - before).toBe(2);
  client.cache.evict({ fieldName: 'vanityMetrics' });
  await open();
  expect(asked() - before).toBe(3);
  // It is read before the write and answered after it.
  standIn().fail({ on: 'VanityMetrics', afterWork: true, delayMs: 300 });
  const late = view.refetch();
  await delay(100);
  await client.mutate(mutation);
  await late;
  await open();
  expect(asked() - before).toBe(5);
});

test('answers about days that are long over do not outlast a restart', async () => {
  const today = getTodaysDateFormatted();
  const askedOn = (day: string) =>
    `getMetricSummaries({"input":{"endDate":"${day}","startDate":"${shiftClientDate(day, -89)}"}})`;
  const [old, ...kept] = [-2, -1, 0].map((days) => askedOn(shiftClientDate(today, days)));
  const answers = Object.fromEntries([old, ...kept, 'vanityMetrics'].map((question) => [question, null]));
  const { client } = await startApp(JSON.stringify({ ROOT_QUERY: answers }));
  expect(Object.keys(client.cache.extract().ROOT_QUERY ?? {})).toEqual([...kept, 'vanityMetrics']);
});

test('an answer that comes after the sign-out is not kept', async () => {
  const { client, signOut, stored } = await startApp();
  await client.query(query);
  standIn().fail({ on: '*', delayMs: 200, times: 2 });
  const late = [client.query(query), client.mutate(mutation)];
  await delay(100);
  await signOut();
  const [read, write] = await Promise.allSettled(late);
  expect(read).toMatchObject({ status: 'rejected' });
  expect(write).toMatchObject({ reason: { message: 'The member has signed out.' } });
  await delay(SAVED_MS);
  expect(client.cache.extract()).toEqual({});
  expect(stored() ?? '{}').toBe('{}');
});
