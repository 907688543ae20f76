/*
 * Plays a meal's saves and deletions, which go to the backend directly, against the pushes and
 * pulls of the same row that run before, during or after them. A simulated phone talks to a
 * simulated backend, and `fates` decides by operation name whether a request is delayed, fails, or
 * works without its answer arriving. Before each test the meal is created, pushed and pulled, so
 * both sides know it. The tests then compare both sides as short lines such as "14:00 Stew
 * active", which have to agree in the end.
 */
import { atTime } from '@test/atTime';
import { type Fate, openPhone, turns } from '@test/openPhone';

/**
 * The modules are loaded when this is called and not together with the test file, so that
 * `openPhone` decides when the app comes to life.
 */
const loadApp = () => ({
  ...(require('./changeMeal') as typeof import('./changeMeal')),
  ...(require('./LogsWriter') as typeof import('./LogsWriter')),
  ...(require('./syncPendingLogs') as typeof import('./syncPendingLogs')),
  ...(require('./syncLogs') as typeof import('./syncLogs')),
});

let fates: Record<string, Fate>;
let phone: Awaited<ReturnType<typeof openPhone<ReturnType<typeof loadApp>>>>;
let app: ReturnType<typeof loadApp>;
let logId: string;

/**
 * One second past the minute, as a new log at a full minute would be given another time.
 */
const at = (time: string) => new Date(`2025-06-18T${time}:01`).getTime();
/**
 * Cuts hours and minutes out of the date's text. The milliseconds by which the app keeps times
 * apart do not show in the comparisons.
 */
const timeOf = (timestamp: number) => new Date(timestamp).toString().slice(16, 21);
const onBackend = () =>
  phone.backendLogs().map(({ state, timestamp, title }) => `${timeOf(timestamp)} ${title} ${state}`);
/**
 * Reads the table itself, without a filter, so that deleted logs are listed as they are on the
 * backend.
 */
async function onPhone() {
  const rows = await phone.file.read<{ state: string; timestamp: number; title: string }>(
    'select * from logs',
  );
  return rows.map(({ state, timestamp, title }) => `${timeOf(timestamp)} ${title} ${state}`);
}
/**
 * Asks the backend at once, whereas `moveTo` changes only the row and leaves the sending to the
 * next push. The tests rest on this difference.
 */
const save = (title: string, time: string) =>
  app.updateMeal({ logId, version: '1', log_timestamp: at(time), title, userEditedTitle: true, items: [] });
const moveTo = (time: string) => app.changeLogTimeAndMarkItAsPending(logId, { timestamp: at(time) });
/**
 * The push goes first, so that the pull already finds on the backend what the phone had waiting.
 */
async function sync() {
  await app.syncPendingLogs();
  await app.syncLogs();
}

beforeEach(async () => {
  atTime('2025-06-18T18:00');
  fates = {};
  // The fate is looked up when an operation is asked for, so a test can replace `fates` halfway
  // and affect later requests.
  phone = await openPhone(loadApp, (operation) => fates[operation] ?? {});
  app = phone.start();
  await app.createLogAndMarkItAsPending(
    { type: 'FOOD_WITH_MACROS', timestamp: at('09:00') },
    { description: 'Soup' },
  );
  await app.syncPendingLogs();
  jest.setSystemTime(Date.now() + 60_000);
  await app.syncLogs();
  // This has to be the backend's id: `updateMeal` refuses a log that still has a temporary one.
  logId = phone.backendLogs()[0]!.pubId;
});

test.each([
  ['saved', () => save('Stew', '14:00'), '14:00 Stew active'],
  ['deleted', () => app.deleteMeal(logId), '09:00 Soup deleted'],
])('an older change that waits does not come back over a meal that is %s', async (_done, act, expected) => {
  // The failed push leaves the move to 10:00 waiting in the row. The save or deletion has to
  // settle that row so that no UpdateLogs goes out later. A deletion lays only the state over the
  // row; the pull then brings back 09:00, the time the backend kept.
  fates.UpdateLogs = { failure: 'bad gateway' };
  await moveTo('10:00');
  await app.syncPendingLogs();
  fates = {};
  await act();
  phone.requests.length = 0;
  await sync();
  expect(phone.requests).not.toContain('UpdateLogs');
  expect([onBackend(), await onPhone()]).toEqual([[expected], [expected]]);
});

test('a photo that its upload has filed under another key stays with a meal that is saved', async () => {
  // Changes the key in the row alone. `save` gives no `imageKey`, so the one sent must be read
  // from the row at the time of saving.
  await phone.file.transact([["update logs set image_key = 'ben/new'"]]);
  await save('Stew', '14:00');
  expect(phone.backendLogs()).toMatchObject([{ title: 'Stew', imageKey: 'ben/new' }]);
});

test.each(['cut', 'bad gateway'] as const)(
  'a save or deletion of which only the answer was lost (%s) counts as done',
  async (failure) => {
    fates.UpdateFoodLogWithMacros = { failure };
    // Here the backend has not done the work, so the error must come through. 09:00 is the time
    // the meal has already; the save sends a slightly different one, or the search afterwards
    // would take the unchanged log for a saved one.
    await expect(save('Soup', '09:00')).rejects.toThrow(/failed|502/);
    // Now the work is done and only the answer is missing. The search on the backend finds the
    // sent time, or the deleted state, and the call ends without an error.
    fates.UpdateFoodLogWithMacros = { failure, afterWork: true };
    await save('Stew', '14:00');
    fates.DeleteFoodLogWithMacros = { failure, afterWork: true };
    await app.deleteMeal(logId);
    expect([onBackend(), await onPhone()]).toEqual([['14:00 Stew deleted'], ['14:00 Stew deleted']]);
  },
);

test.each<[string, Fate]>([
  ['before', { failure: 'cut', afterWork: true }],
  ['after', { failure: 'cut', workLater: 4000 }],
])('a save that works unheard %s an older change goes out stands', async (_when, fate) => {
  fates.UpdateLogs = { failure: 'bad gateway' };
  await moveTo('10:00');
  await app.syncPendingLogs();
  // The search for the lost save fails as well, so `updateMeal` cannot tell what happened and
  // throws. It keeps its note of what was sent, as the save may have worked.
  fates = { UpdateFoodLogWithMacros: fate, PaginatedLogsInRange: { failure: 'cut' } };
  await expect(save('Stew', '14:00')).rejects.toThrow('failed');
  fates = {};
  await sync();
  // In the second case the save takes effect only later. The first sync can run before it, so
  // another one is needed once it has arrived.
  await phone.allArrived();
  await sync();
  expect([onBackend(), await onPhone()]).toEqual([['14:00 Stew active'], ['14:00 Stew active']]);
});

test('a push that began before the save and ends after it does not win', async () => {
  fates.UpdateLogs = { delays: [60, 60] };
  await moveTo('10:00');
  const push = app.syncPendingLogs();
  // Lets the push get under way with 10:00 before the save begins.
  await turns(20);
  await save('Stew', '14:00');
  await push;
  // The older push reached the backend last and has undone the save there. The row must therefore
  // still be waiting, so that the next sync sends 14:00 again.
  expect(onBackend()).toEqual(['10:00 Soup active']);
  await sync();
  expect([onBackend(), await onPhone()]).toEqual([['14:00 Stew active'], ['14:00 Stew active']]);
});

test('a save that a pull has found before its answer came does not go back with an older pull', async () => {
  fates.PaginatedLogsInRange = { delays: [0, 200] };
  const olderPull = app.syncLogs();
  // Gives the older pull time to ask with its slow fate before `fates` is replaced. The second
  // pull is then answered first and finds the save, whose own answer is still on its way.
  await turns(20);
  fates = { UpdateFoodLogWithMacros: { delays: [0, 400] } };
  await moveTo('10:00');
  const saving = save('Stew', '14:00');
  await turns(20);
  await app.syncLogs();
  expect(await onPhone()).toEqual(['14:00 Stew active']);
  await olderPull;
  expect(await onPhone()).toEqual(['14:00 Stew active']);
  await saving;
});

test('a time that the member changes while the meal is being saved stays, with the new title', async () => {
  fates.UpdateFoodLogWithMacros = { delays: [20, 20] };
  const saving = save('Stew', '14:00');
  await turns(10);
  // The row now differs both from 09:00, where the save began, and from the accepted 14:00. So it
  // counts as the member's newer change and stays, while the title, which nobody touched
  // meanwhile, is taken from the save.
  await moveTo('11:00');
  await saving;
  expect(await onPhone()).toEqual(['11:00 Stew active']);
  await sync();
  expect(onBackend()).toEqual(['11:00 Stew active']);
});

test('a meal can be moved back to a time at which its answer was lost', async () => {
  fates.UpdateLogs = { failure: 'cut', afterWork: true };
  await moveTo('11:30');
  await app.syncPendingLogs();
  fates = {};
  // The backend has 11:30 from the request whose answer was lost. After 12:30 is saved, a return
  // to 11:30 must count as a new change and not as that old request turning up late.
  await save('Soup', '12:30');
  await save('Soup', '11:30');
  await sync();
  expect([onBackend(), await onPhone()]).toEqual([['11:30 Soup active'], ['11:30 Soup active']]);
});

test('an hour after a request without an answer, another phone can bring its time back', async () => {
  fates.UpdateLogs = { failure: 'cut' };
  await moveTo('11:30');
  await app.syncPendingLogs();
  fates = {};
  await moveTo('12:30');
  await sync();
  // Has the very time of the unanswered request. Within the hour it could pass for that request's
  // late work; after 61 minutes the pull has to accept it as a change from elsewhere.
  const move = { id: logId, type: 'FOOD_WITH_MACROS', title: 'Soup', timestamp: at('11:30') };
  jest.setSystemTime(Date.now() + 61 * 60_000);
  await sync();
  await phone.askElsewhere(
    'UpdateLogs',
    'mutation UpdateLogs($input: UpdateEntryInputs!) { updateEntry(input: $input) }',
    { input: { entries: [move] } },
  );
  await sync();
  expect([onBackend(), await onPhone()]).toEqual([['11:30 Soup active'], ['11:30 Soup active']]);
});
