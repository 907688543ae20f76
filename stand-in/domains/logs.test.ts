/*
 * Tests how logs and their zones live through the backend, by sending GraphQL requests and reading
 * the answers as an app would. Each test opens a backend with a world of its own and a clock that
 * stands still until the test moves it. Scores and analyses can therefore be checked at exact
 * moments, without waiting. The usual course is to create a log, move the clock and pull again.
 */
import { createBackend } from '../backend';
import { createHistory } from '../sample/history';
import { SAMPLE_MEMBERS } from '../sample/members';
import type { HealthLog, Zone } from '../types';
import { createWorld } from '../world';

const MINUTE_MS = 60_000;
const DAY_MS = 1440 * MINUTE_MS;
const TODAY = '{fromDate: "2026-05-20", toDate: "2026-05-21", lookupDirection: FORWARDS, schemaVersion: 33}';

/** Ann's backend in the afternoon, on a clock that the test moves. */
function openBackend() {
  // An object, so that the test and the now function share one time. World and backend both get
  // that function and can't disagree about the moment.
  const clock = { time: Date.parse('2026-05-20T15:40:00-04:00') };
  const now = () => clock.time;
  const world = createWorld(1, now);
  const historyAt = createHistory(world);
  const backend = createBackend({ whoHas: () => SAMPLE_MEMBERS[0], historyAt, world, now });

  async function ask<T>(field: string): Promise<T> {
    // Each request names its field it, so that the answer can be read without knowing which field
    // was asked.
    const body = Buffer.from(JSON.stringify({ query: field }));
    const call = { method: 'POST', path: '/graphql', query: new URLSearchParams(), headers: {}, body };
    // The round trip through JSON leaves what would reach an app: undefined fields vanish. If no
    // route takes the call, parsing undefined throws and the test fails.
    const answer = JSON.parse(JSON.stringify(await backend(call)?.answer()));
    expect(answer.body.errors).toBeUndefined();
    return answer.body.data.it;
  }
  const create = async (input: string) =>
    (await ask<{ id: string }>(`mutation { it: newEntry(input: {${input}}) { id } }`)).id;
  const update = (input: string) => ask(`mutation { it: updateEntry(input: {entries: [{${input}}]}) }`);

  /** What the app hears of a log and of the zone that it has made. */
  async function pull(id: string) {
    const { logs } = await ask<{ logs: HealthLog[] }>(`{ it: paginatedLogsInRange(input: ${TODAY}) { logs {
      pubId state machineState title note timestamp payload { icon volume source } updatedAt } } }`);
    const { zones } = await ask<{ zones: Zone[] }>(`{ it: paginatedZonesInRange(input: ${TODAY}) { zones {
      pubId state range stats { mayUpdate score glucoseDelta } updatedAt } } }`);
    // The zone of a log is found by its id with zone- in front. Either one is undefined when the
    // pull doesn't bring it.
    const log = logs.find(({ pubId }) => pubId === id);
    return { log, zone: zones.find(({ pubId }) => pubId === `zone-${id}`) };
  }
  return { clock, ask, create, update, pull };
}

test('a new meal raises glucose, and its zone gets a score two hours later', async () => {
  const { clock, create, pull } = openBackend();
  const time = clock.time;
  const id = await create(`type: FOOD, title: "Banana and orange juice", timestamp: ${time}`);
  const open = await pull(id);
  expect(open.zone).toMatchObject({
    range: [time, time + 120 * MINUTE_MS],
    stats: { mayUpdate: true, score: null },
  });

  // The zone lasts 120 minutes, so this is one minute past its end.
  clock.time += 121 * MINUTE_MS;
  const { zone } = await pull(id);
  expect(zone?.stats).toMatchObject({ mayUpdate: false, score: expect.any(Number) });
  expect(zone?.stats?.glucoseDelta).toBeGreaterThan(20);
  // The score must come with a later updatedAt, not just with new stats.
  expect(zone?.updatedAt).toBeGreaterThan(open.zone?.updatedAt ?? 0);
});

test('a meal entered days late is in the next pull with its score, and leaves with its zone', async () => {
  // The meal lies at 16:30 on 2026-05-17, before the days that pull asks for. It can only arrive
  // because it was entered just now. Its two hours are long over, so the score is there at once.
  const { clock, ask, create, pull } = openBackend();
  const id = await create(
    `type: FOOD, title: "Late", timestamp: ${clock.time - 3 * DAY_MS + 50 * MINUTE_MS}`,
  );
  expect((await pull(id)).zone).toMatchObject({ state: 'active', stats: { score: expect.any(Number) } });

  clock.time += 1000;
  // Deleting twice must give the same answer and leave the same state.
  for (let times = 0; times < 2; times++) {
    expect(await ask(`mutation { it: deleteEntry(id: "${id}") }`)).toBe(true);
    expect(await pull(id)).toMatchObject({ log: { state: 'deleted' }, zone: { state: 'deleted' } });
  }
});

test('an update clears what is null and keeps what is left out', async () => {
  const { clock, create, update, pull } = openBackend();
  const run = await create(`type: EXERCISE, title: "Run", note: "Run", timestamp: ${clock.time}`);
  await update(
    `id: "${run}", type: EXERCISE, timestamp: ${clock.time}, title: "Swimming", note: null, payload: {}`,
  );
  // The empty payload doesn't keep the icon of the run: it follows the new title.
  expect((await pull(run)).log).toMatchObject({ title: 'Swimming', note: null, payload: { icon: 'pool' } });

  const water = await create(`type: WATER_INTAKE, timestamp: ${clock.time}, payload: {volume: 8}`);
  await update(`id: "${water}", type: WATER_INTAKE, timestamp: ${clock.time}, payload: {volume: 12}`);
  // The test never sends a source. It comes with the creation and must survive an update that
  // names the volume alone.
  expect((await pull(water)).log?.payload).toMatchObject({ volume: 12, source: 'tidera' });
});

test('a described meal waits for its analysis and then for its review', async () => {
  const { clock, ask, pull } = openBackend();
  const input = `{description: "two eggs", logTimestamp: ${clock.time}}`;
  const { healthLogId } = await ask<{ healthLogId: string }>(
    `mutation { it: asyncNewHealthLogFoodWithMacros(input: ${input}) { healthLogId } }`,
  );
  expect((await pull(healthLogId)).log).toMatchObject({ machineState: 'ANALYZING', title: null });
  // Five seconds are enough for the analysis to be over. The title, null until then, is now the
  // description.
  clock.time += 5000;
  expect((await pull(healthLogId)).log).toMatchObject({ machineState: 'UNREVIEWED', title: 'two eggs' });
});
