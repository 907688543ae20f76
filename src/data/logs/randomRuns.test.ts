import { isDeepStrictEqual } from 'node:util';

import { atTime } from '@test/atTime';
import { createRandom, type Fate, openPhone, turns } from '@test/openPhone';

// The same ones each time, so that a failure speaks of the change. scripts/randomRuns.mjs asks for more, and for others.
const RUNS = Number(process.env.RUNS ?? 50);
const FIRST_SEED = Number(process.env.SEED ?? 1);
const STEPS = 30;
const MINUTE_MS = 60_000;
const PUSHES = ['CreateAsyncFoodLogWithMacros', 'CreateLog', 'DeleteLog', 'UpdateLogs'];

const loadApp = () => ({
  ...(require('@/data/syncControl/forgetPullsOfFastClock') as typeof import('@/data/syncControl/forgetPullsOfFastClock')),
  ...(require('./changeMeal') as typeof import('./changeMeal')),
  ...(require('./createMeal') as typeof import('./createMeal')),
  ...(require('./LogsWriter') as typeof import('./LogsWriter')),
  ...(require('./syncPendingLogs') as typeof import('./syncPendingLogs')),
  ...(require('./syncLogs') as typeof import('./syncLogs')),
});

interface Log {
  type: string;
  title?: string | null;
  timestamp: number;
  endTimestamp?: number | null;
  imageKey?: string | null;
}

/** What a member sees of a log: its time to the minute, and how long it lasted. */
function textOf({ endTimestamp, imageKey, timestamp, title, type }: Log): string {
  const minutes = endTimestamp ? (endTimestamp - timestamp) / MINUTE_MS : 0;
  const kind = type === 'FOOD' ? 'FOOD_WITH_MACROS' : type; // a described meal whose analysis was refused
  return `${new Date(timestamp).toString().slice(16, 21)} ${kind} ${title} ${minutes} min ${imageKey ?? ''}`;
}
/** Members only add to a title. What comes before names the log. */
const nameOf = ({ title }: { title?: string | null }) => title?.replace(/[!?]+$/, '') ?? '';

const activeTexts = (logs: readonly (Log & { state: string })[]) =>
  logs
    .filter(({ state }) => state === 'active')
    .map(textOf)
    .sort();

/** A member uses the phone at random, and all that can go wrong does. In the end each log stands once, here and there. */
async function run(seed: number) {
  const random = createRandom(seed);
  const below = (limit: number) => Math.floor(random() * limit);
  const pick = <T>(list: readonly T[]) => list[below(list.length)]!;
  atTime('2025-06-18T12:00');

  /** The backend can end its work long after the phone has seen a failure, or the app was killed. */
  let isSlow = below(2) === 0;
  let isWell = false;
  let isOnline = true;
  let clockError = 0;
  const turnClock = (error: number) => {
    jest.setSystemTime(Date.now() + error - clockError);
    clockError = error;
  };
  const phone = await openPhone(
    loadApp,
    (): Fate => {
      if (isWell) return {};
      jest.setSystemTime(Date.now() + 1); // nothing reaches the backend in the moment in which it was entered
      if (!isOnline) return { failure: 'cut' };
      const delays = [below(3) ? 0 : below(40), below(3) ? 0 : below(40)] as const;
      if (below(4)) return { delays };
      if (!below(4)) return { delays, failure: 'FORBIDDEN' };
      const failure = pick(['cut', 'bad gateway', 'INTERNAL_SERVER_ERROR'] as const);
      const work = pick([{}, isSlow ? { workLater: below(400) } : { afterWork: true }]);
      return { delays, failure, ...work };
    },
    () => Date.now() - clockError,
  );
  let app = phone.start();

  /** The logs that the member can change, by the ids of their rows. */
  const logs = new Map<string, Log>();
  /** Those whose change or deletion through the editor is not accepted yet, and what they may look like meanwhile. */
  const inEditor = new Map<string, string[]>();
  /** Several changes of one log meet more often than of many. */
  const pickLog = () => pick([...logs].filter(([id]) => !inEditor.has(id)).slice(-3));
  /** The names and ids of those that another phone has changed. */
  const changedElsewhere = new Set<string>();
  /** How a log may end as well, as two phones have changed it at once. An empty text says that it may be gone. */
  const otherEnds = new Map<string, string[]>();
  /** Titles from the editor whose save may have worked unheard. They stay until the member changes the title again. */
  const unheardTitles = new Map<string, string>();
  let count = 0;
  // Members pick whole minutes, and several things can happen in one.
  const newTime = () => new Date('2025-06-17T09:00').getTime() + MINUTE_MS * below(6);
  const timesFrom = ({ endTimestamp }: Log, timestamp: number) => ({
    timestamp,
    ...(endTimestamp && { endTimestamp: timestamp + 40 * MINUTE_MS }),
  });
  async function add(log: Log, saving: Promise<void>) {
    await saving;
    const ids = await phone.file.read<{ id: string }>(
      "select id from logs where id like 'temp-%' order by rowid desc limit 1",
    );
    logs.set(ids[0]!.id, log);
  }

  /** Meals that are built item by item: how each may end, and when the member has done with it. */
  const built: { ends: string[]; done: Promise<void> }[] = [];
  /** The titles of those that the member has logged once more. */
  const hadAgain = new Set<string>();
  function buildMeal(title: string, timestamp: number) {
    const by = app;
    const draft = `${built.length}`;
    const ends = [textOf({ type: 'FOOD_WITH_MACROS', title, timestamp })];
    const meal = { version: '1', log_timestamp: timestamp, title, items: [] };
    async function save(): Promise<void> {
      try {
        await by.createMeal({ draft, meal });
      } catch {
        if (by !== app) return void ends.push(''); // the app was killed: nobody knows whether the meal is saved
        await turns(below(100));
        await save();
      }
    }
    built.push({ ends, done: save() });
  }

  /**
   * The member changes or deletes a meal in its editor, and tries again when that fails, or leaves it at that: then
   * nobody knows how it ended.
   */
  const edits: Promise<void>[] = [];
  async function edit() {
    const meals = await phone.file.read<{ id: string; title: string; image_key: string | null }>(
      "select id, title, image_key from logs where type = 'FOOD_WITH_MACROS' and pub_id not like 'temp-%'",
    );
    const row = pick(meals.filter(({ id }) => logs.has(id) && !inEditor.has(id)));
    const stored = row && logs.get(row.id);
    if (!row || !stored) return;
    const { id } = row;
    let log = { ...stored, title: row.title || stored.title };
    const hasOlderChange = below(2) === 0;
    if (hasOlderChange) {
      // An older change still waits when the editor saves.
      log = { ...log, timestamp: newTime() };
      await app.changeLogTimeAndMarkItAsPending(id, { timestamp: log.timestamp });
      change(id, log);
    }
    const by = app;
    const isDeleted = !below(3);
    const changed = { ...log, title: `${log.title}!`, ...(below(2) && { timestamp: newTime() }) };
    const { timestamp, title } = changed;
    const meal = {
      logId: id,
      version: '1',
      log_timestamp: timestamp,
      title,
      imageKey: row.image_key,
      items: [],
    };
    const end = isDeleted ? '' : textOf(changed);
    // The save can work unheard, and the older change be laid over its time.
    inEditor.set(id, [textOf(log), end, ...(isDeleted ? [] : [textOf({ ...log, title })])]);
    let mayHaveWorked = false;
    async function save(): Promise<boolean> {
      try {
        await (isDeleted ? by.deleteMeal(id) : by.updateMeal(meal));
        return true;
      } catch (error) {
        mayHaveWorked ||= !String(error).includes('FORBIDDEN');
        if (by !== app || (!isWell && !below(4))) return false;
        await turns(below(100));
        return save();
      }
    }
    const saveAndLeave = async () => {
      const isQuiet = !phone.isBusy();
      const asked = phone.requests.length;
      const isSaved = await save();
      // What still waited would later overwrite what another phone has changed since. A push meanwhile may have come last.
      const isAlone = isQuiet && !phone.requests.slice(asked).some((name) => PUSHES.includes(name));
      const [after] = await phone.file.read('select id from logs where id = ? and is_pending_for_sync', id);
      if (isSaved && isAlone && after) wrong.push(`${title} still waits after its save`);
      inEditor.delete(id);
      if (isSaved && isDeleted) logs.delete(id);
      else if (isSaved) change(id, changed);
      else if (mayHaveWorked || by !== app) {
        changedElsewhere.add(id);
        // The older change goes out later, and lays its time over a save that has worked unheard.
        const mixed = hasOlderChange && !isDeleted ? [textOf({ ...log, title })] : [];
        otherEnds.set(id, [...(otherEnds.get(id) ?? []), end, ...mixed]);
        if (!isDeleted) unheardTitles.set(id, title);
      }
    };
    edits.push(saveAndLeave());
  }

  /** A log as the phone shows it. The title of a described meal comes later. */
  async function pickShown(): Promise<[id: string, Log]> {
    const [id, log] = pickLog();
    const [row] = await phone.file.read<{ title: string }>('select title from logs where id = ?', id);
    return [id, { ...log, title: row?.title || log.title }];
  }
  function change(id: string, log: Log) {
    if (logs.get(id)?.title !== log.title) unheardTitles.delete(id);
    logs.set(id, log);
    otherEnds.set(id, otherEnds.get(id)?.filter((end) => !end) ?? []);
  }

  /** What another phone has logged. */
  const loggedElsewhere: Log[] = [];
  /** Another phone of the member logs the same once more, in the same minute. */
  async function logElsewhere() {
    const [, { endTimestamp, timestamp, title, type }] = pickLog();
    const log = { type, title, timestamp, endTimestamp };
    loggedElsewhere.push(log);
    hadAgain.add(nameOf(log));
    changedElsewhere.add(nameOf(log));
    await phone.askElsewhere(
      'CreateLog',
      'mutation CreateLog($input: NewEntryInput!) { newEntry(input: $input) { id } }',
      { input: log },
    );
  }

  /** Another phone of the member renames, moves or deletes a log. */
  async function changeElsewhere() {
    const [id, log] = pickLog();
    const [row] = await phone.file.read<{ pub_id: string; is_pending_for_sync: number }>(
      'select pub_id, is_pending_for_sync from logs where id = ?',
      id,
    );
    const isLog = (one: Log & { state: string }) => one.state === 'active' && nameOf(one) === nameOf(log);
    const [found, twice] = phone.backendLogs().filter(isLog);
    if (!found || twice || hadAgain.has(nameOf(log))) return;
    [id, nameOf(log)].forEach((one) => changedElsewhere.add(one));
    const { endTimestamp, pubId, timestamp, type } = found;
    const isAtOnce = phone.isBusy() || (row?.is_pending_for_sync && row.pub_id === pubId);
    if (below(2)) {
      await phone.askElsewhere('DeleteLog', 'mutation DeleteLog($id: String!) { deleteEntry(id: $id) }', {
        id: pubId,
      });
      if (isAtOnce) otherEnds.set(id, [...(otherEnds.get(id) ?? []), '']);
      else logs.delete(id);
    } else if (row?.pub_id === pubId) {
      const seen = { ...log, title: found.title, timestamp, endTimestamp };
      const changed = below(2)
        ? { ...seen, title: `${found.title}?` }
        : { ...seen, ...timesFrom(seen, newTime()) };
      const entry = {
        id: pubId,
        type,
        title: changed.title,
        timestamp: changed.timestamp,
        endTimestamp: changed.endTimestamp,
      };
      await phone.askElsewhere(
        'UpdateLogs',
        'mutation UpdateLogs($input: UpdateEntryInputs!) { updateEntry(input: $input) }',
        { input: { entries: [entry] } },
      );
      if (isAtOnce) otherEnds.set(id, [...(otherEnds.get(id) ?? []), textOf(changed)]);
      else change(id, changed);
    }
  }

  const readLogs = () =>
    phone.file.read<Log & { id: string; state: string; is_pending_for_sync: number }>(
      'select *, end_timestamp endTimestamp, image_key imageKey from logs',
    );
  /** Whatever is under way, the phone shows each log as the member has left it. */
  async function findWrongLogs(): Promise<string[]> {
    const shown = new Map(
      (await readLogs()).filter(({ state }) => state === 'active').map((row) => [row.id, row]),
    );
    const wrong = [...logs].flatMap(([id, log]) => {
      const row = shown.get(id);
      shown.delete(id);
      const text = row && textOf({ ...row, title: row.title || log.title });
      const expected = inEditor.get(id) ?? [textOf(log), textOf({ ...log, title: unheardTitles.get(id) })];
      return expected.includes(text ?? '') || changedElsewhere.has(id)
        ? []
        : [`${text} in place of ${textOf(log)}`];
    });
    const others = [...shown.values()].filter(
      (row) =>
        !changedElsewhere.has(row.id) && !changedElsewhere.has(nameOf(row)) && !row.title?.startsWith('Soup'),
    );
    return [...wrong, ...others.map(textOf)];
  }

  const pull = async (forwardsOnly: boolean) => {
    const isPulledAnew = await app.forgetPullsOfFastClock();
    await app.syncLogs(forwardsOnly && !isPulledAnew);
  };
  const steps = {
    save() {
      const [timestamp, type] = [newTime(), pick(['EXERCISE', 'NOTE', 'LIFESTYLE'])];
      const endTimestamp = type === 'NOTE' ? null : timestamp + 40 * MINUTE_MS;
      const log = { type, title: `Log ${++count}`, timestamp, endTimestamp };
      return add(log, app.createLogAndMarkItAsPending(log));
    },
    describe() {
      const [meal, description] = [{ type: 'FOOD_WITH_MACROS', timestamp: newTime() }, `Meal ${++count}`];
      const image = below(2) ? { imageBase64: 'eggs', imageKey: `ben/${count}` } : undefined;
      const log = { ...meal, title: description, imageKey: image?.imageKey };
      return add(log, app.createLogAndMarkItAsPending(meal, { description, image }));
    },
    async build() {
      const [eaten] = await phone.file.read<{ title: string; timestamp: number }>(
        "select title, timestamp from logs where title like 'Soup%' and state = 'active' limit 1",
      );
      if (!eaten || hadAgain.has(eaten.title) || below(3)) return buildMeal(`Soup ${++count}`, newTime());
      hadAgain.add(eaten.title);
      buildMeal(eaten.title, Math.floor(eaten.timestamp / MINUTE_MS) * MINUTE_MS);
    },
    async rename() {
      const [id, log] = await pickShown();
      const changed = { ...log, title: `${log.title}!` };
      await app.editLogAndMarkItAsPending(id, changed);
      change(id, changed);
    },
    async move() {
      const [id, log] = await pickShown();
      const times = timesFrom(log, newTime());
      await app.changeLogTimeAndMarkItAsPending(id, times);
      change(id, { ...log, ...times });
    },
    async remove() {
      const [id] = pickLog();
      await app.markLogAsDeleted(id);
      logs.delete(id);
    },
    push: async () => void app.syncPendingLogs().catch(() => {}),
    pull: async () => void pull(below(2) === 0).catch(() => {}),
    edit,
    changeElsewhere,
    logElsewhere,
    network: async () => void (isOnline = !isOnline),
    async clock() {
      // For the phone hours pass, and no request is without an answer for so long.
      const [notes] = await phone.file.read<{ value: string }>(
        "select value from sync_control where key = 'sent_logs'",
      );
      if (notes && notes.value !== '[]') return;
      turnClock((below(9) - 4) * 12 * 60 * MINUTE_MS);
    },
    wait: () => turns(below(30)),
    async kill() {
      isSlow ||= phone.isBusy();
      app = phone.start();
    },
  };
  const often = ['save', 'describe', 'rename', 'rename', 'push', 'push', 'pull', 'wait'] as const;
  const seldom = [
    'save',
    'build',
    'rename',
    'move',
    'remove',
    'edit',
    'edit',
    'changeElsewhere',
    'logElsewhere',
    'network',
    'clock',
    'kill',
  ] as const;
  const taken: string[] = [];
  const wrong: string[] = [];
  for (let step = 0; step < STEPS; step++) {
    const next = logs.size > inEditor.size ? pick([...often, ...seldom]) : 'save';
    taken.push(next);
    await steps[next]();
    if (below(3) === 0) await steps.push();
    await turns(below(20));
    jest.setSystemTime(Date.now() + below(100));
    wrong.push(...(await findWrongLogs()).map((text) => `${step}: ${text}`));
  }

  isWell = true;
  await Promise.all([...edits, ...built.map(({ done }) => done)]);
  await phone.allArrived();
  turnClock(0); // for the phone hours pass, and by then all has arrived
  for (let sync = 0; sync < 3; sync++) {
    await app.syncPendingLogs();
    jest.setSystemTime(Date.now() + MINUTE_MS); // by then the meals have been analysed
    await pull(false);
  }
  const rows = await readLogs();
  const names = phone.backendLogs().map(nameOf);
  const found = {
    wrong,
    sentTwice: isSlow
      ? []
      : names.filter((name, index) => names.indexOf(name) !== index && !hadAgain.has(name)),
    phone: activeTexts(rows),
    backend: activeTexts(phone.backendLogs()),
    pending: rows.filter((row) => row.is_pending_for_sync),
  };
  const ends = [
    ...[...logs].map(([id, log]) => [
      textOf(log),
      ...(otherEnds.get(id) ?? []),
      ...(unheardTitles.has(id) ? [textOf({ ...log, title: unheardTitles.get(id) })] : []),
    ]),
    ...loggedElsewhere.map((log) => [textOf(log)]),
    ...built.map((meal) => meal.ends),
  ];
  const left = [...found.backend];
  const take = (text: string) => left.includes(text) && left.splice(left.indexOf(text), 1);
  const expected = ends
    .sort((one, other) => one.length - other.length) // equal logs: first those that can have ended in one way only
    .map((texts) => texts.find(take) ?? (texts.includes('') ? '' : texts.at(-1)!))
    .filter(Boolean)
    .sort();
  return {
    seed,
    taken,
    found,
    expected: { wrong: [], sentTwice: [], phone: expected, backend: expected, pending: [] },
  };
}

test(`no log is lost and none comes twice (seeds from ${FIRST_SEED})`, async () => {
  const runs = [];
  for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) runs.push(await run(seed));
  const failed = runs.filter(({ expected, found }) => !isDeepStrictEqual(found, expected));
  const [{ expected, found, ...first } = runs[0]!] = failed;
  const seeds = failed.map(({ seed }) => seed);
  expect({ seeds, ...first, ...found }).toEqual({ seeds: [], ...first, ...expected });
}, 7_200_000);
