import type { Sqlite } from '../src/platform/sqlite';
import { createBackend } from '../stand-in/backend';
import { createHistory } from '../stand-in/sample/history';
import { analysed } from '../stand-in/sample/logRecord';
import { createRandom } from '../stand-in/sample/random';
import { SAMPLE_MEMBERS } from '../stand-in/sample/members';
import { createWorld } from '../stand-in/world';

import { openSqlite } from './sqlite';

/** What becomes of a request. */
export interface Fate {
  /** Turns of the event loop before the backend gets it, and before the app gets the answer. */
  delays?: readonly [before: number, after: number];
  failure?: 'cut' | 'bad gateway' | 'FORBIDDEN' | 'UNAUTHENTICATED' | 'INTERNAL_SERVER_ERROR';
  /** The failure comes when the backend has done what it was asked for. */
  afterWork?: boolean;
}

export { createRandom };

export async function turns(count: number): Promise<void> {
  for (let turn = 0; turn < count; turn++) await new Promise((resolve) => setImmediate(resolve));
}

// These hold nothing of the app's memory, and loading them takes most of a start.
const KEPT = [
  'graphql',
  'rxjs',
  'react',
  'zustand',
  '@tanstack/react-query',
  '@/data/gql',
  '@/data/gql/enums',
];
const kept = KEPT.map((name) => [name, jest.requireActual(name)] as const);

/**
 * A phone whose app can be killed at any moment. Its database stays, and the requests already sent still reach
 * the backend. `load` requires the modules that a test needs of the app; `fateOf` decides on each request.
 */
export async function openPhone<App>(load: () => App, fateOf: (operation: string) => Fate) {
  const member = { ...SAMPLE_MEMBERS[1]!, zone: 'America/New_York' };
  const world = createWorld(1, Date.now);
  const backend = createBackend({
    whoHas: () => member,
    historyAt: createHistory(world),
    world,
    now: Date.now,
  });
  const file = await openSqlite('phone');
  const requests: string[] = [];
  const underWay = new Set<Promise<unknown>>();
  const allArrived = async () => {
    while (underWay.size) await Promise.allSettled(underWay);
  };
  let starts = 0;

  async function answer(body: string): Promise<Response> {
    const call = { method: 'POST', path: '/graphql', query: new URLSearchParams(), headers: {} };
    const asked = backend({ ...call, body: Buffer.from(body) });
    if (!asked?.name) throw new Error('Only the backend is here');
    requests.push(asked.name);
    const { delays: [before, after] = [0, 0], failure, afterWork } = fateOf(asked.name);
    await turns(before);
    const done = !failure || afterWork ? await asked.answer() : undefined;
    await turns(after);
    if (failure === 'cut') throw new TypeError('Failed to fetch');
    if (failure === 'bad gateway') return new Response('<html>', { status: 502 });
    return Response.json((failure ? asked.refuse?.(failure) : done)?.body);
  }

  return {
    file,
    allArrived,
    /** The names of all that was asked, oldest first. */
    requests,
    /** The logs that the backend has. */
    backendLogs: () => Object.values(world.diary(member.id).logs).map((log) => analysed(log, Date.now())),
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
      jest.resetModules();
      for (const [name, module] of kept) jest.doMock(name, () => module);
      jest.doMock('@/platform/sqlite', () => ({ openSqlite: async () => sqlite }));
      jest.doMock('@/data/backend/backendHeaders', () => ({
        backendHeaders: () => whileItRuns(async () => ({})),
      }));
      // Whoever waits for some seconds finds that every request has arrived.
      jest.doMock('@/lib/promiseHelper', () => ({
        ...jest.requireActual('@/lib/promiseHelper'),
        delay: allArrived,
      }));
      globalThis.fetch = (_url, init) => {
        const answered = answer(typeof init?.body === 'string' ? init.body : '').finally(() =>
          underWay.delete(answered),
        );
        underWay.add(answered);
        return answered;
      };
      return load();
    },
  };
}
