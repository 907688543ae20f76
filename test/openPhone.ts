import type { Sqlite } from '../src/platform/sqlite';
import { createBackend } from '../stand-in/backend';
import { createHistory } from '../stand-in/sample/history';
import { analysed } from '../stand-in/sample/logRecord';
import { SAMPLE_MEMBERS } from '../stand-in/sample/members';
import { createRandom } from '../stand-in/sample/random';
import { createWorld } from '../stand-in/world';
import { openSqlite } from './sqlite';

/** What becomes of a request. */
export interface Fate {
  /** Turns of the event loop before the backend gets it, and before the app gets the answer. */
  delays?: readonly [before: number, after: number];
  failure?: 'cut' | 'bad gateway' | 'FORBIDDEN' | 'UNAUTHENTICATED' | 'INTERNAL_SERVER_ERROR';
  /** The failure comes when the backend has done what it was asked for. */
  afterWork?: boolean;
  /** The backend does it all the same, so many turns after the app has seen the failure. */
  workLater?: number;
}

export { createRandom };

export async function turns(count: number): Promise<void> {
  for (let turn = 0; turn < count; turn++) await new Promise((resolve) => setImmediate(resolve));
}

/** These hold nothing of the app's memory, and loading them takes most of a start. */
const isKept = (path: string) => /\/(node_modules|src\/data\/gql)\//.test(path);
const kept = new Set<string>();

function forgetModules() {
  for (const path of Object.keys(require.cache)) {
    if (!isKept(path) || kept.has(path)) continue;
    kept.add(path);
    const module = jest.requireActual(path);
    jest.doMock(path, () => module);
  }
  jest.resetModules();
}

/**
 * A phone whose app can be killed at any moment. Its database stays, and the requests already sent still reach
 * the backend. `load` requires the modules that a test needs of the app; `fateOf` decides on each request; `now` is the
 * backend's clock, for a phone whose own is wrong.
 */
export async function openPhone<App>(
  load: () => App,
  fateOf: (operation: string) => Fate,
  now: () => number = Date.now,
) {
  const member = { ...SAMPLE_MEMBERS[1]!, zone: 'America/New_York' };
  const world = createWorld(1, now);
  const backend = createBackend({ whoHas: () => member, historyAt: createHistory(world), world, now });
  const file = await openSqlite('phone');
  const requests: string[] = [];
  const underWay = new Set<Promise<unknown>>();
  const allArrived = async () => {
    while (underWay.size) await Promise.allSettled(underWay);
  };
  const keep = <R>(work: Promise<R>): Promise<R> => {
    underWay.add(work);
    return work.finally(() => underWay.delete(work));
  };
  let starts = 0;

  function read(body: string) {
    const call = { method: 'POST', path: '/graphql', query: new URLSearchParams(), headers: {} };
    const asked = backend({ ...call, body: Buffer.from(body) });
    if (!asked?.name) throw new Error('Only the backend is here');
    return { ...asked, name: asked.name };
  }

  async function answer(body: string): Promise<Response> {
    const asked = read(body);
    requests.push(asked.name);
    const { delays: [before, after] = [0, 0], failure, afterWork, workLater } = fateOf(asked.name);
    await turns(before);
    const done = !failure || afterWork ? await asked.answer() : undefined;
    await turns(after);
    if (workLater !== undefined) void keep(turns(workLater).then(() => asked.answer()));
    if (failure === 'cut') throw new TypeError('Failed to fetch');
    if (failure === 'bad gateway') return new Response('<html>', { status: 502 });
    return Response.json((failure ? asked.refuse?.(failure) : done)?.body);
  }

  return {
    file,
    allArrived,
    /** Whether a request is on its way, or the backend still works on one. */
    isBusy: () => underWay.size > 0,
    /** The names of all that was asked, oldest first. */
    requests,
    /** What another phone of the same member asks, with a good connection. */
    askElsewhere: async (name: string, query: string, variables: object) =>
      (await read(JSON.stringify({ operationName: name, query, variables })).answer()).body,
    /** The logs that the backend has. */
    backendLogs: () => Object.values(world.diary(member.id).logs).map((log) => analysed(log, now())),
    /** Kills the app that runs and opens it anew: nothing of its memory is left. */
    start(): App {
      const thisStart = ++starts;
      const whileItRuns = <R>(work: () => Promise<R>): Promise<R> =>
        thisStart === starts ? work() : Promise.reject(new Error('The app was killed'));
      const sqlite: Sqlite = {
        read: (...statement) => whileItRuns(() => file.read(...statement)),
        transact: (statements) => whileItRuns(() => file.transact(statements)),
        vacuum: () => whileItRuns(() => file.vacuum()),
      };
      forgetModules();
      jest.doMock('@/platform/sqlite', () => ({ openSqlite: async () => sqlite }));
      jest.doMock('@/data/backend/backendHeaders', () => ({
        backendHeaders: () => whileItRuns(async () => ({})),
      }));
      // Some modules begin with a pause when they are loaded, which would outlast the test.
      jest.doMock('@/lib/promiseHelper', () => ({
        ...jest.requireActual('@/lib/promiseHelper'),
        delay: () => turns(1),
      }));
      globalThis.fetch = (_url, init) => keep(answer(typeof init?.body === 'string' ? init.body : ''));
      return load();
    },
  };
}
