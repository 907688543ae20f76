/*
 * Plays whole syncs between an app on a test phone and a backend whose answers can fail, come late
 * or get lost. A test sets the fate of coming requests, lets the app write, push and pull, and
 * then compares the rows in the phone's file with the logs of the backend. Both sides have to
 * agree in the end, with each log standing once. The fates, the phone and the app are shared
 * variables that are set anew before each test, and a test that restarts the app has to replace
 * the app variable itself.
 */
import { HealthLogType, NutrientsProvider } from '@/data/gql/enums';
import { atTime } from '@test/atTime';
import { type Fate, openPhone, turns } from '@test/openPhone';

/**
 * Required inside a function, since imports at the top would load these modules before a test has
 * set its clock and opened its phone.
 */
const loadApp = () => ({
  ...(require('./createMeal') as typeof import('./createMeal')),
  ...(require('./LogsWriter') as typeof import('./LogsWriter')),
  ...(require('./logQueries') as typeof import('./logQueries')),
  ...(require('./syncPendingLogs') as typeof import('./syncPendingLogs')),
  ...(require('./syncLogs') as typeof import('./syncLogs')),
  ...(require('@test/healthConnect') as typeof import('@test/healthConnect')),
});

/**
 * Fate by name of the operation. A fate of its own goes before the one under "every", and without
 * either a request runs normally. The variable is looked up at each request, so a new object
 * changes what happens to later ones.
 */
let fates: Record<string, Fate>;
let phone: Awaited<ReturnType<typeof openPhone<ReturnType<typeof loadApp>>>>;
let app: ReturnType<typeof loadApp>;
/**
 * The run and the meal share one timestamp, 08:00 local time, four hours before the clock of the
 * tests. Time alone therefore never tells two logs apart here.
 */
const run = { type: HealthLogType.Exercise, timestamp: new Date('2025-06-18T08:00').getTime() };
const meal = { type: HealthLogType.FoodWithMacros, timestamp: run.timestamp };

/**
 * Reads the file of the phone instead of asking the app, so it also works across a restart and
 * shows deleted rows that are still stored.
 */
const logs = async () => {
  const rows = await phone.file.read<{ id: string; pub_id: string; title: string; state: string }>(
    'select id, pub_id, title, state from logs',
  );
  return rows;
};
/**
 * Keeps the writes only: pulls are requests too, but their names begin otherwise.
 */
const sent = () => phone.requests.filter((name) => /^(Create|Update|Delete)/.test(name));
const backendTitles = () => phone.backendLogs().map(({ title, state }) => `${title} ${state}`);

beforeEach(async () => {
  atTime('2025-06-18T12:00');
  fates = {};
  phone = await openPhone(loadApp, (operation) => fates[operation] ?? fates.every ?? {});
  app = phone.start();
});

test('a log made and changed without a network is sent once, as it is then', async () => {
  fates.every = { failure: 'cut' };
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run' });
  const [row] = await logs();
  await app.syncPendingLogs();
  // The row is still found under its first pub_id, because the push before was cut and brought no
  // id from the backend.
  for (const title of ['Jog', 'Walk']) await app.editLogAndMarkItAsPending(row!.pub_id, { ...run, title });
  fates = {};
  // The failed try is in the list as well, and would otherwise be counted as a second CreateLog.
  phone.requests.length = 0;
  // The second call does not share the result of the first. It finds nothing left to send and
  // reports 0.
  expect(await Promise.all([app.syncPendingLogs(), app.syncPendingLogs()])).toMatchObject([
    { created: 1 },
    { created: 0 },
  ]);
  expect(sent()).toEqual(['CreateLog']);
  expect(backendTitles()).toEqual(['Walk active']);
  expect(await logs()).toEqual([{ ...row, title: 'Walk', pub_id: expect.stringMatching(/^log-/) }]);
});

test.each([
  ['new title', 'UpdateLogs', 'Walk active'],
  ['deletion', 'DeleteLog', 'Run deleted'],
])('a %s during the push follows with the next one and stays', async (_change, operation, expected) => {
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run' });
  const [row] = await logs();
  // The request takes 5 turns to reach the backend and 5 more to answer. The change below comes
  // after 3, so the log goes out with its old title while its row already holds something newer.
  fates.CreateLog = { delays: [5, 5] };
  const push = app.syncPendingLogs();
  await turns(3);
  if (operation === 'DeleteLog') await app.markLogAsDeleted(row!.id);
  else await app.editLogAndMarkItAsPending(row!.id, { ...run, title: 'Walk' });
  const pull = app.syncLogs();
  await Promise.all([push, pull, app.syncPendingLogs()]);
  await app.syncLogs();
  expect(sent()).toEqual(['CreateLog', operation]);
  expect(backendTitles()).toEqual([expected]);
  expect((await logs()).map(({ title, state }) => `${title} ${state}`)).toEqual([expected]);
});

test('a quick meal waits for the backend, and stays as it was described when it is refused', async () => {
  await app.createLogAndMarkItAsPending(meal, {
    description: 'two eggs',
    provider: NutrientsProvider.OpenAi,
  });
  // None of these failures may lose the meal, double it or turn it into an ordinary log, so that
  // the push after them can still ask for the analysis.
  for (const failure of ['bad gateway', 'UNAUTHENTICATED', 'INTERNAL_SERVER_ERROR', 'cut'] as const) {
    fates.CreateAsyncFoodLogWithMacros = { failure };
    await app.syncPendingLogs();
    expect(await logs()).toHaveLength(1);
  }
  fates = {};
  await app.syncPendingLogs();
  jest.setSystemTime(Date.now() + 60_000);
  await app.syncLogs();
  expect(await logs()).toMatchObject([{ pub_id: expect.stringMatching(/^log-/), title: 'two eggs' }]);
  expect(phone.backendLogs()).toHaveLength(1);

  const [row] = await logs();
  // Moves the meal by 61 seconds, from 08:00:00 to 08:01:01, and so into another minute.
  await app.editLogAndMarkItAsPending(row!.id, { ...meal, timestamp: meal.timestamp + 61_000 });
  await app.syncPendingLogs();
  expect(phone.backendLogs()).toMatchObject([{ timestamp: meal.timestamp + 61_000 }]);

  // This refusal is final, unlike the failures above: the meal goes out as a plain FOOD log with
  // its description as the title, and needs no analysis.
  fates.CreateAsyncFoodLogWithMacros = { failure: 'FORBIDDEN' };
  await app.createLogAndMarkItAsPending(meal, { description: 'toast' });
  await app.syncPendingLogs();
  await app.syncLogs();
  expect((await logs()).map(({ title }) => title)).toEqual(['two eggs', 'toast']);
  expect(phone.backendLogs()).toMatchObject([{}, { title: 'toast', type: 'FOOD', machineState: 'COMPLETE' }]);
});

// Coffee, eggs and soup bear the same timestamp. When the soup reaches the backend first, neither
// of the waiting meals may take it for its own late arrival.
test('a meal that has not arrived is not taken for another one of the same minute', async () => {
  fates.CreateAsyncFoodLogWithMacros = { failure: 'bad gateway' };
  for (const description of ['coffee', 'two eggs'])
    await app.createLogAndMarkItAsPending(meal, { description });
  await app.syncPendingLogs();
  const soup = { version: '1', log_timestamp: meal.timestamp, title: 'Soup', items: [] };
  await app.createMeal({ draft: 'soup', meal: soup });
  fates = {};
  await app.syncPendingLogs();
  jest.setSystemTime(Date.now() + 60_000);
  await app.syncLogs();
  const titles = [...backendTitles()].sort();
  expect(titles).toEqual(['Soup active', 'coffee active', 'two eggs active']);
  expect((await logs()).map(({ title, state }) => `${title} ${state}`).sort()).toEqual(titles);
});

test('a log that was made although its answer was lost is not sent again', async () => {
  // With afterWork the backend makes the log and only the answer gets lost. The app is then
  // started again, so what it knows of the sent log has to come from storage and not from memory.
  fates.CreateLog = { failure: 'cut', afterWork: true };
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run' });
  await app.syncPendingLogs();
  app = phone.start();
  await app.syncPendingLogs();
  expect(sent()).toEqual(['CreateLog']);
  expect(await logs()).toMatchObject([{ pub_id: expect.stringMatching(/^log-/) }]);
});

// The rename lands while the first request is under way. When that one fails, the later round of
// the same push must pass over the row, or the backend would get the meal twice.
test('a described meal that is renamed during a push whose answer is lost is not sent again by that push', async () => {
  fates.CreateAsyncFoodLogWithMacros = { delays: [5, 5], failure: 'cut', afterWork: true };
  await app.createLogAndMarkItAsPending(meal, { description: 'two eggs' });
  const push = app.syncPendingLogs();
  await turns(3);
  const [row] = await logs();
  await app.editLogAndMarkItAsPending(row!.id, { ...meal, title: 'Eggs' });
  await push;
  await app.syncPendingLogs();
  expect(backendTitles()).toEqual(['Eggs active']);
});

const activeTitles = () => backendTitles().filter((title) => title.endsWith(' active'));

// Either way the first request reaches the backend only after 200 turns, when the second push has
// already looked for it in vain and sent the log again. Two logs on the backend are thus expected
// for a while, until a pull finds the surplus one and has it deleted.
test.each(['cut', 'killed'])('a log that is made late, after the push was %s, stands once', async (end) => {
  fates.CreateLog = end === 'cut' ? { failure: 'cut', workLater: 200 } : { delays: [200, 0] };
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run' });
  // The push may fail once the app it belongs to has been replaced, and that must not end the
  // test.
  const push = app.syncPendingLogs().catch(() => {});
  await turns(20);
  if (end === 'killed') app = phone.start();
  else await push;
  fates = {};
  await app.syncPendingLogs();
  await phone.allArrived();
  expect(activeTitles()).toEqual(['Run active', 'Run active']);
  await app.syncLogs();
  expect(activeTitles()).toEqual(['Run active']);
  expect((await logs()).map(({ state }) => state).sort()).toEqual(['active', 'deleted']);
});

test('a log that is made twice stands once, also when a pull brings both before the second answer', async () => {
  fates.CreateLog = { failure: 'cut', workLater: 50 };
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run' });
  await app.syncPendingLogs();
  // After 200 turns both creations have been carried out: the first came 50 turns late, and the
  // second has arrived but holds its answer back for 300. The pull below therefore sees both logs
  // before the phone knows the id of the second.
  fates = { PaginatedLogsInRange: { delays: [0, 100] }, CreateLog: { delays: [0, 300] } };
  const push = app.syncPendingLogs();
  await turns(200);
  expect(activeTitles()).toEqual(['Run active', 'Run active']);
  fates = {};
  await Promise.all([push, app.syncLogs()]);
  // Further rounds give the deletion time to go out, and show that the result then stays the same.
  for (let sync = 0; sync < 2; sync++) {
    await app.syncPendingLogs();
    await app.syncLogs();
  }
  expect(activeTitles()).toEqual(['Run active']);
  // The two sides must agree on which of the twins is kept; one active log on each would not be
  // enough.
  const [kept] = phone.backendLogs().filter(({ state }) => state === 'active');
  expect((await logs()).filter(({ state }) => state === 'active')).toMatchObject([{ pub_id: kept!.pubId }]);
});

// Each case gives the fates of the first two tries, and the third one runs normally. In the first
// case only the second try arrives, 50 turns late; in the second case the first does, after 400,
// although the try in between was refused.
test.each<[string, Fate, Fate]>([
  ['second', { failure: 'cut' }, { failure: 'cut', workLater: 50 }],
  ['first', { failure: 'cut', workLater: 400 }, { failure: 'FORBIDDEN' }],
])('a built meal stands once when the %s of three tries arrives late', async (_which, ...tries) => {
  const soup = { version: '1', log_timestamp: meal.timestamp, title: 'Soup', items: [] };
  const save = () => app.createMeal({ draft: 'soup', meal: soup });
  for (const fate of tries) {
    fates.CreateFoodLogWithMacros = fate;
    await save().catch(() => {});
  }
  // Holds updates back for 100 turns, so that the pull beside the save can come in before one of
  // them.
  fates = { UpdateFoodLogWithMacros: { delays: [100, 0] } };
  await phone.allArrived();
  await Promise.all([save(), app.syncLogs()]);
  for (let sync = 0; sync < 2; sync++) await app.syncLogs();
  expect(activeTitles()).toEqual(['Soup active']);
});

test('a built meal stands once when a pull brings it while the second try still looks for it', async () => {
  const soup = { version: '1', log_timestamp: meal.timestamp, title: 'Soup', items: [] };
  const save = () => app.createMeal({ draft: 'soup', meal: soup });
  fates.CreateFoodLogWithMacros = { failure: 'cut', workLater: 100 };
  await expect(save()).rejects.toThrow('Network request failed');
  // The second try waits 300 turns for the answer to its search, which was asked for before the
  // meal existed. The first try arrives after 100, so the pull at about 155 brings the meal while
  // that search is still open.
  fates = { PaginatedLogsInRange: { delays: [0, 300] } };
  const second = save();
  await turns(5);
  expect(activeTitles()).toEqual([]);
  fates = {};
  await turns(150);
  await app.syncLogs();
  await second;
  for (let sync = 0; sync < 2; sync++) await app.syncLogs();
  expect(activeTitles()).toEqual(['Soup active']);
});

// The draft tells the two meals apart, as their time and content are equal. A retry of the second
// draft must not settle for the soup of the first.
test('a meal that is built twice stands twice, also when only the second answer is lost before a pull', async () => {
  const soup = { version: '1', log_timestamp: meal.timestamp, title: 'Soup', items: [] };
  await app.createMeal({ draft: 'soup', meal: soup });
  fates.CreateFoodLogWithMacros = { failure: 'cut' };
  await expect(app.createMeal({ draft: 'another soup', meal: soup })).rejects.toThrow(
    'Network request failed',
  );
  fates = {};
  await app.createMeal({ draft: 'another soup', meal: soup });
  await app.syncLogs();
  expect(activeTitles()).toEqual(['Soup active', 'Soup active']);
});

test('a change that arrives after a newer one does not win', async () => {
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run' });
  await app.syncPendingLogs();
  const [row] = await logs();
  // Only the first title meets this fate, since the loop clears it. "Run 5 km" fails at once but
  // is carried out 200 turns later, after "Run 10 km" has been accepted, and so overwrites it on
  // the backend.
  fates.UpdateLogs = { failure: 'bad gateway', workLater: 200 };
  for (const title of ['Run 5 km', 'Run 10 km']) {
    await app.editLogAndMarkItAsPending(row!.id, { ...run, title });
    await app.syncPendingLogs();
    fates = {};
  }
  await phone.allArrived();
  expect(backendTitles()).toEqual(['Run 5 km active']);
  await app.syncLogs();
  expect(backendTitles()).toEqual(['Run 10 km active']);
  expect(await logs()).toMatchObject([{ title: 'Run 10 km' }]);
});

test('a log goes out with what the phone measured meanwhile, and without it when that cannot be read', async () => {
  // A reading that lasts one minute: at(20, 130) is the value 130 from 08:20 to 08:21.
  const at = (minutes: number, value: number) => {
    const from = run.timestamp + minutes * 60_000;
    return { id: `${minutes}`, from, to: from + 60_000, value };
  };
  Object.assign(app.healthStoreOfTest, {
    granted: [{ recordType: 'HeartRate' }, { recordType: 'Steps' }],
    records: { HeartRate: [at(5, 110), at(20, 130), at(40, 60)], Steps: [at(20, 900), at(40, 50)] },
  });
  const end = { endTimestamp: run.timestamp + 60 * 60_000 };
  await app.createLogAndMarkItAsPending({ ...run, title: 'Run', payload: { isStrenuous: true } });
  await app.createLogAndMarkItAsPending({ ...run, ...end, type: HealthLogType.Sleep });
  await app.createLogAndMarkItAsPending({ ...run, ...end, type: HealthLogType.Note });
  const later = run.timestamp + 3 * 60 * 60_000;
  await app.createLogAndMarkItAsPending({ timestamp: later, type: HealthLogType.Lifestyle });
  await app.syncPendingLogs();
  const payloads = () => Object.fromEntries(phone.backendLogs().map(({ type, payload }) => [type, payload]));
  // The run has no end of its own, and the reading at 40 minutes is not counted for it: (110 +
  // 130) / 2 = 120. The sleep lasts the full hour and takes in all three: (110 + 130 + 60) / 3 =
  // 100.
  const heartRate = { discreteAverage: 120, discreteMax: 130, discreteMin: 110 };
  expect(payloads()).toMatchObject({
    EXERCISE: { isStrenuous: true, metricStats: { heartRate, steps: { cumulativeSum: 900 } } },
    SLEEP: { metricStats: { heartRate: { discreteAverage: 100, discreteMin: 60 } } },
  });
  expect([payloads().NOTE?.metricStats, payloads().LIFESTYLE?.metricStats]).toEqual([undefined, undefined]);

  // Without permissions nothing can be measured any more, so the heart rate expected at the end
  // must come from the stored payload that the edit passes on.
  app.healthStoreOfTest.granted = [];
  await app.syncLogs();
  const { pub_id } = (await logs()).find(({ title }) => title === 'Run')!;
  await app.editLogAndMarkItAsPending(pub_id, ({ payload }) => ({
    ...run,
    title: 'Jog',
    payload: JSON.parse(payload!),
  }));
  await app.syncPendingLogs();
  expect(payloads().EXERCISE).toMatchObject({ metricStats: { heartRate } });
});
