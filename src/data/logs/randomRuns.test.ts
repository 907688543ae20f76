import { atTime } from '@test/atTime';
import { createRandom, type Fate, openPhone, turns } from '@test/openPhone';

// scripts/randomRuns.mjs asks for more.
const RUNS = Number(process.env.RUNS ?? 50);
const FIRST_SEED = Number(process.env.SEED ?? Date.now() % 1_000_000);
const STEPS = 30;

const loadApp = () => ({
  ...(require('./LogsWriter') as typeof import('./LogsWriter')),
  ...(require('./syncPendingLogs') as typeof import('./syncPendingLogs')),
  ...(require('./syncLogs') as typeof import('./syncLogs')),
});

interface Log {
  type: string;
  title?: string | null;
  timestamp: number;
}
const inOrder = (logs: readonly Log[]) =>
  logs.map(({ type, title, timestamp }) => `${timestamp} ${type} ${title}`).sort();
const active = <L extends { state: string }>(logs: readonly L[]) =>
  logs.filter(({ state }) => state === 'active');

/** A member uses the phone at random, and all that can go wrong does. In the end each log stands once, here and there. */
async function run(seed: number) {
  const random = createRandom(seed);
  const below = (limit: number) => Math.floor(random() * limit);
  const pick = <T>(list: readonly T[]) => list[below(list.length)]!;
  atTime('2025-06-18T12:00');

  let isWell = false;
  let isOnline = true;
  const phone = await openPhone(loadApp, (): Fate => {
    if (isWell) return {};
    if (!isOnline) return { failure: 'cut' };
    const delays = [below(3) ? 0 : below(40), below(3) ? 0 : below(40)] as const;
    if (below(4)) return { delays };
    const afterWork = below(2) === 0;
    const refusal = afterWork ? 'INTERNAL_SERVER_ERROR' : 'FORBIDDEN';
    return { delays, failure: pick(['cut', 'bad gateway', refusal] as const), afterWork };
  });
  let app = phone.start();

  const logs = new Map<string, Log>();
  let count = 0;
  const newTime = () => new Date('2025-06-17T09:00').getTime() + 60_000 * ++count;
  const edit = (changes: (log: Log) => Partial<Log>) => async () => {
    const [id, log] = pick([...logs]);
    const changed = { ...log, ...changes(log) };
    await app.editLogAndMarkItAsPending(id, changed);
    logs.set(id, changed);
  };
  const steps = {
    async save() {
      const timestamp = newTime();
      const log = { type: pick(['EXERCISE', 'NOTE', 'LIFESTYLE']), title: `Log ${count}`, timestamp };
      await app.createLogAndMarkItAsPending(log);
      const [row] = await phone.file.read<{ id: string }>(
        'select id from logs where timestamp = ?',
        timestamp,
      );
      logs.set(row!.id, log);
    },
    rename: edit(({ title }) => ({ title: `${title}!` })),
    move: edit(() => ({ timestamp: newTime() })),
    async remove() {
      const [id] = pick([...logs]);
      await app.markLogAsDeleted(id);
      logs.delete(id);
    },
    push: async () => void app.syncPendingLogs().catch(() => {}),
    pull: async () => void app.syncLogs(below(2) === 0).catch(() => {}),
    network: async () => void (isOnline = !isOnline),
    wait: () => turns(below(30)),
    kill: async () => void (app = phone.start()),
  };
  const often = ['save', 'rename', 'push', 'push', 'pull', 'wait'] as const;
  const seldom = ['save', 'rename', 'move', 'remove', 'network', 'kill'] as const;
  const taken: string[] = [];
  for (let step = 0; step < STEPS; step++) {
    const next = logs.size ? pick([...often, ...seldom]) : 'save';
    taken.push(next);
    await steps[next]();
    jest.setSystemTime(Date.now() + below(100));
  }

  isWell = true;
  await phone.allArrived();
  for (let sync = 0; sync < 2; sync++) {
    await app.syncPendingLogs();
    await app.syncLogs(false);
  }
  const rows = await phone.file.read<Log & { state: string; is_pending_for_sync: number }>(
    'select * from logs',
  );
  const found = {
    phone: inOrder(active(rows)),
    backend: inOrder(active(phone.backendLogs())),
    pending: rows.filter((row) => row.is_pending_for_sync),
  };
  const expected = inOrder([...logs.values()]);
  return { seed, taken, found, expected: { phone: expected, backend: expected, pending: [] } };
}

test(`no log is lost and none comes twice (seeds from ${FIRST_SEED})`, async () => {
  for (let seed = FIRST_SEED; seed < FIRST_SEED + RUNS; seed++) {
    const { expected, found, ...steps } = await run(seed);
    expect({ ...steps, ...found }).toEqual({ ...steps, ...expected });
  }
}, 7_200_000);
