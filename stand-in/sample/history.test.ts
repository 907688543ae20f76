/*
 * These tests build sample histories from a seeded world with a fixed clock and check what can be
 * read from them. One compares whole histories as JSON, to show that the seed alone decides them.
 * The others check that zones, scores and day statistics agree with the glucose curve, and that
 * imported steps reach the statistics.
 */
import { createWorld } from '../world';
import { between } from './between';
import { dayStats } from './dayStats';
import { createHistory } from './history';
import { isMeal, sumOf } from './logRecord';
import { SAMPLE_MEMBERS } from './members';

const HOUR_MS = 3_600_000;
const now = Date.parse('2026-05-20T20:00:00-04:00');

function historyOfAnn(seed: number) {
  const [ann] = SAMPLE_MEMBERS;
  if (!ann) throw new Error('Ann is missing');
  return createHistory(createWorld(seed, () => now))(ann, now);
}

test('the same seed and time give the same 90 days', () => {
  const write = (seed: number) => {
    const { days, logs, glucose, zones } = historyOfAnn(seed);
    return JSON.stringify([days(), logs(), glucose(), zones()]);
  };
  expect(historyOfAnn(1).days()).toHaveLength(90);
  expect(write(1) === write(1)).toBe(true);
  expect(write(1) === write(2)).toBe(false);
});

test('readings, scores and statistics fit one another', () => {
  const history = historyOfAnn(1);
  const glucose = history.glucose();
  const scored = history.zones().filter(({ stats }) => stats?.score && stats.scoreVersion === 1);
  const averageScore = (zones: typeof scored) =>
    zones.reduce((sum, { stats }) => sum + (stats?.score ?? 0), 0) / zones.length;
  const carbs = ({ logs }: (typeof scored)[number]) => sumOf('carbs', logs) - sumOf('fiber', logs);

  // Net carbs above 50 g, and nothing but meals in the zone, so that no workout or note blurs the
  // effect of the food.
  const rich = scored.filter((zone) => carbs(zone) > 50 && zone.logs.every(isMeal));
  for (const { range, stats } of rich) {
    const [first, ...hour] = between(glucose, range[0], range[0] + HOUR_MS).map(({ value }) => value);
    expect(Math.max(...hour) - (first ?? 0)).toBeGreaterThan(15);
    expect(stats?.peak).toBe(Math.max(...between(glucose, ...range).map(({ value }) => value)));
  }
  // Without a rich zone the loop above would check nothing, but the average would then be 0 / 0,
  // which is NaN, and this comparison would fail.
  expect(averageScore(rich)).toBeLessThan(averageScore(scored.filter((zone) => carbs(zone) < 30)) - 30);

  const [day] = dayStats(history, ['2026-05-14']);
  // New York is four hours behind UTC in May, so 04:00Z to 04:00Z is Ann's local May 14.
  const values = between(glucose, Date.parse('2026-05-14T04:00Z'), Date.parse('2026-05-15T04:00Z'));
  const average = values.reduce((sum, { value }) => sum + value, 0) / values.length;
  expect(day?.glucoseAvg).toBeCloseTo(average, 1);
});

test('a day of which only steps were imported counts them', () => {
  const world = createWorld(1, () => now);
  const ben = SAMPLE_MEMBERS[1]!;
  // Six hours before `now` is 18:00 UTC, or 19:00 in London: still May 20 for Ben, though `now`
  // itself is already May 21 there.
  world.diary(ben.id).steps = [{ time: now - 6 * HOUR_MS, value: 900 }];
  expect(dayStats(createHistory(world)(ben, now), ['2026-05-20'])).toMatchObject([{ stepsSum: 900 }]);
});
