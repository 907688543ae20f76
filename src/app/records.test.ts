import { cacheClient } from '@/data/backend/cacheClient';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import { SetUserValueDocument } from '@/data/gql/graphql';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { logger } from '@/lib/instrumentation/logger';
import { startMonitoring } from '@/lib/instrumentation/startMonitoring';
import { delay } from '@/lib/promiseHelper';
import { monitoring } from '@/platform/monitoring';
import { withStandIn } from '@test/withStandIn';

const standIn = withStandIn();

/**
 * The two handlers that startMonitoring installs. Calling them plays the part of the runtime that
 * has met an uncaught error or an unhandled rejection.
 */
let fail: (error: unknown, isFatal?: boolean) => void;
let reject: (id: number, reason: unknown) => void;
const endApp = jest.fn();
beforeAll(async () => {
  // These have to be in place before startMonitoring runs, since it registers its handlers with
  // them.
  Object.assign(globalThis, {
    __DEV__: false,
    ErrorUtils: {
      getGlobalHandler: () => endApp,
      setGlobalHandler: (handler: typeof fail) => (fail = handler),
    },
    HermesInternal: {
      enablePromiseRejectionTracker: ({ onUnhandled }: { onUnhandled: typeof reject }) =>
        (reject = onUnhandled),
    },
  });
  startMonitoring();
  await signInWithPassword('ann@example.com', 'sample-password');
});

/** All that has left the app for the monitoring service. Before an error ends the app, everything is sent. */
async function records(lastError = new Error('The end')) {
  endApp.mockClear();
  fail(lastError, true);
  // The earlier handler, which would end the app, must not run at once: the records are sent
  // first. The loop then waits until it is called, and only after that are the requests complete.
  expect(endApp).not.toHaveBeenCalled();
  while (!endApp.mock.calls.length) await delay(10);
  return standIn()
    .requests.filter(({ name }) => name.startsWith('POST /monitoring'))
    .flatMap(({ variables }) => variables as { type: string; message?: string; sign?: string }[]);
}

test('no record repeats what a refused write has held', async () => {
  // Brackets, quotes and a decimal point are in here because each could end a careless search for
  // the value too early.
  const value = { note: 'Slept (badly) after "two" beers', height: 187.5 };
  const variables = { input: { key: 'diary', value } };
  const refusal = (text: string) => standIn().fail({ on: 'SetUserValue', code: `Not possible: ${text}.` });
  const writes = [
    () => graphqlRequestClient.request(SetUserValueDocument, variables),
    () => unlessRefused(cacheClient.mutate({ mutation: SetUserValueDocument, variables })),
  ];
  // Two ways of writing times four ways of quoting make eight refusals, each logged both as text
  // and as an error object.
  for (const write of writes)
    for (const quote of [value.note, JSON.stringify(value), `a height of ${value.height}`, '"187.5"']) {
      refusal(quote);
      await write().catch((error: Error) => logger.error(`Not saved: ${error.toString()}`, { error }));
    }
  // Whoever else refuses a value does so in these words, and the text reaches the records in all these ways.
  const refused = new Error('Variable "$note" got invalid value "Two beers"; Unknown field.');
  logger.warn(`Refused: ${refused}`, { error: refused, message: refused.message });
  logger.warn('Refused', refused.name, refused.message, refused.stack);
  monitoring.reportError(`diary - ${refused.message}`, String(refused.stack));

  const text = JSON.stringify(await records());
  expect(text).toContain('Not saved: BackendError: Not possible: …');
  // The records were turned into JSON, so a quote within a message has a backslash before it.
  expect(text).toContain('diary - Variable \\"$note\\"');
  expect(text).not.toMatch(/beers|badly|187\.5/);
});

test('an error that nothing catches is recorded once, and before it ends the app', async () => {
  const error = new Error('Lost in a promise');
  // The same error object under two promise ids has to give one record, while the fatal error from
  // records() adds the second.
  reject(1, error);
  reject(2, error);
  const messages = (await records(new Error('Lost in a timer'))).map(({ message = '' }) => message);
  expect(messages.filter((message) => message.includes('Lost'))).toEqual([
    'Uncaught - Error: Lost in a promise',
    'Uncaught - Error: Lost in a timer',
  ]);
});

test('requests are recorded by their service, and taps that show frustration', async () => {
  standIn().fail({ on: 'SetUserValue', status: 502 });
  const variables = { input: { key: 'diary', value: 1 } };
  await graphqlRequestClient.request(SetUserValueDocument, variables).catch(() => undefined);
  // Five presses of one button in a row count as a rage tap, and the error reported right after
  // them makes an error tap.
  for (let tap = 0; tap < 5; tap++) monitoring.recordAction('save.press', {});
  monitoring.reportError('Not saved', '');
  const found = await records();
  expect(found).toContainEqual(expect.objectContaining({ type: 'request', method: 'POST', status: 502 }));
  expect(found.flatMap(({ sign }) => sign ?? [])).toEqual(['rage tap', 'error tap']);
});
