import { queryClient } from '@/data/backend/queryClient';
import { ProgramType, type SupportedTargetMetricType } from '@/data/gql/enums';
import { changeProgram } from '@/data/programs/useChangeProgramMutation';
import { replaceHabit } from '@/data/recommendations/useReplaceHabit';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { markSignOut } from '@/lib/auth/watchSignOut';
import { resetMemberData } from '@/lib/memberData';
import { AppStorage } from '@/lib/storage/AppStorage';
import { createRandom } from '@test/openPhone';
import { withBadLine } from '@test/withBadLine';
import { withStandIn } from '@test/withStandIn';

import { changeHabits } from './changeHabits';
import { ALL_TARGETS, type HabitTarget, hasRing } from './habitMetrics';
import { planHabitLoops } from './planHabitLoops';
import { readPresentHabits } from './readPresentHabits';
import { writeHabitsInTurn } from './writeHabitsInTurn';

// RUNS asks for more, and SEED for others.
const RUNS = Number(process.env.RUNS ?? 10);
/**
 * Each run adds its index: with a first seed of 1, run 39 draws from seed 40, which SEED=40 and
 * RUNS=1 start with at once.
 */
const FIRST_SEED = Number(process.env.SEED ?? 1);
const STEPS = 8;
const FAILURES = 0.25;
const CLOSINGS = 0.2;

type Metric = SupportedTargetMetricType;
type Habits = Map<Metric, { target: number; hasRing: boolean }>;

const standIn = withStandIn();
let random = createRandom(1);
/**
 * Asks for `random` at each call, since every run puts another generator into the variable.
 */
const line = withBadLine(FAILURES, () => random());

/** Closes the app with the request that comes after so many others. The backend may still get it. */
let requestsUntilClosed = Infinity;
/**
 * `runUntilClosed` puts the resolver of the current step here.
 */
let close = () => {};
beforeAll(() => {
  const send = globalThis.fetch;
  globalThis.fetch = async (...request) => {
    // Compared before it is lowered: with 2, two requests pass and the third closes the app, as
    // would any later one until the counter is set back. Infinity never runs down.
    if (requestsUntilClosed-- > 0) return send(...request);
    if (random() < 0.5) await send(...request).catch(() => undefined);
    close();
    // Never settles, so whatever waits for this answer gets no further, as in an app that is gone.
    return new Promise(() => {});
  };
});

/** Of the app's memory nothing is left then, only what it has stored. */
async function openAgain() {
  // Taken out first, since `forgetUnfinishedHabits` is registered as member data and goes with the
  // reset. That also clears `isCalledFailed`, so after the new start a change that is whole may
  // stand.
  const stored = AppStorage.getString('unfinishedHabits');
  // What still waits in the closed app must do nothing any more.
  markSignOut();
  await resetMemberData();
  if (stored) AppStorage.setString('unfinishedHabits', stored);
}

/** Does the work, until the app is closed and opened again: during the work, or after the member was told of its failure. */
async function runUntilClosed(
  write: () => Promise<unknown>,
): Promise<'did' | 'failed to' | 'was closed in' | 'was closed after failing to'> {
  const closed = new Promise<'was closed in'>((resolve) => {
    close = () => resolve('was closed in');
  });
  // From 0 to 7 requests pass before the closing. A step that needs no more than that ends as if
  // nothing had been planned.
  if (random() < CLOSINGS) requestsUntilClosed = below(8);
  const result = await Promise.race([
    closed,
    write().then(
      () => 'did' as const,
      () => 'failed to' as const,
    ),
  ]);
  // Set back before the app opens again, so that taking back and reading the habits meet no
  // planned trouble.
  requestsUntilClosed = Infinity;
  line.isGood = true;
  if (result === 'was closed in') await openAgain();
  // Only a failure goes on from here, and in about one case of five: the app is then opened anew
  // after the member was told.
  if (result !== 'failed to' || random() > CLOSINGS) return result;
  await openAgain();
  return 'was closed after failing to';
}

const below = (count: number) => Math.floor(random() * count);
/**
 * An empty list gives undefined in spite of the cast, so the step that replaces a loop checks for
 * it.
 */
const pick = <T>(list: readonly T[]): T => list[below(list.length)] as T;
const pickSome = <T>(list: readonly T[], count: number): T[] =>
  list
    .map((item) => ({ item, place: random() }))
    .sort((one, other) => one.place - other.place)
    .slice(0, count)
    .map(({ item }) => item);

const toHabits = (habits: readonly HabitTarget[]): Habits =>
  new Map(
    habits.map(({ metricType, targetValue, priority }) => [
      metricType,
      { target: targetValue, hasRing: hasRing(priority) },
    ]),
  );
/**
 * Sorted and without priorities: which of the rings a habit has plays no part in the comparison.
 */
const describeHabits = (habits: Habits) =>
  [...habits].map(([metric, { target, hasRing: ring }]) => `${metric} ${target} ${ring}`).sort();

/** What the member does, with what she must have afterwards if it works. */
function chooseStep(habits: Habits): [name: string, write: () => Promise<unknown>, after: Habits] {
  const after = new Map(habits);
  const loops = [...habits].filter(([, habit]) => habit.hasRing).map(([metric]) => metric);
  // Three different metrics with targets from 10 to 99.
  const chosen = pickSome(ALL_TARGETS, 3).map((metric): [Metric, number] => [metric, 10 + below(90)]);
  const targets = Object.fromEntries(chosen);
  const giveRings = () => chosen.forEach(([metric, target]) => after.set(metric, { target, hasRing: true }));
  const [metric, target] = chosen[0] as [Metric, number];
  const others = loops.filter((loop) => !(loop in targets));

  // A draw of 3, or of 1 when no habit has a ring, goes on to the change of a single habit after
  // the switch.
  switch (below(4)) {
    case 0: {
      others.forEach((loop) => after.delete(loop));
      giveRings();
      return [
        `save ${String(chosen)}`,
        () =>
          changeHabits((before) =>
            planHabitLoops(before, { chosen, changed: chosen.map(([changed]) => changed), removed: others }),
          ),
        after,
      ];
    }
    case 1: {
      const replaced = pick(loops);
      if (!replaced) break;
      // A metric that already has a ring just gets its new target, and the other one keeps its
      // ring. Otherwise the two change places.
      if (!loops.includes(metric))
        after.set(replaced, { target: habits.get(replaced)?.target ?? 0, hasRing: false });
      after.set(metric, { target, hasRing: true });
      const replacement = { newMetricType: metric, newTargetValue: target, metricTypeToReplace: replaced };
      return [`replace ${replaced} by ${metric}`, () => replaceHabit(replacement), after];
    }
    case 2: {
      const kept = others.filter(() => random() < 0.5);
      others.forEach((loop) => {
        if (kept.includes(loop)) after.set(loop, { target: habits.get(loop)?.target ?? 0, hasRing: false });
        else after.delete(loop);
      });
      giveRings();
      // The target of 1 is there to be ignored: `after` expects a kept habit to go on with the
      // target it had.
      const change = {
        programType: ProgramType.HeartHealth,
        habitConfigurations: targets,
        secondaryHabits: kept.map((metricType) => ({ metricType, targetValue: 1 })),
      };
      return [`program with ${String(chosen)}, keeping ${String(kept)}`, () => changeProgram(change), after];
    }
  }
  const present = habits.get(metric);
  after.set(metric, { target, hasRing: present?.hasRing ?? false });
  const write = () =>
    changeHabits((before) => {
      // A new habit asks for place 9, beyond the rings, which is why `after` has it without one.
      const priority = before.find(({ metricType }) => metricType === metric)?.priority ?? 9;
      return [{ metric, target, priority }];
    });
  return [`${metric} to ${target}`, write, after];
}

test(
  `no habit is lost or doubled, whatever fails (first seed ${FIRST_SEED})`,
  async () => {
    for (let run = 0; run < RUNS; run++) {
      random = createRandom(FIRST_SEED + run);
      line.isGood = true;
      queryClient.clear();
      await resetMemberData();
      standIn().world.written.diaries = {};
      await signInWithPassword('ann@example.com', 'sample-password');
      let habits = toHabits(await readPresentHabits());
      const steps: string[] = [];
      for (let step = 0; step < STEPS; step++) {
        const [name, write, after] = chooseStep(habits);
        // Bad only for the step itself: signing in and the first reading need a good line, and
        // `runUntilClosed` restores it.
        line.isGood = false;
        const result = await runUntilClosed(write);
        steps.push(`${result} ${name}`);
        // What could be neither done nor taken back is taken back with the next write.
        await writeHabitsInTurn(async () => {});
        const present = await readPresentHabits();
        const now = toHabits(present);
        // Where the app was closed the change may be done, as long as it is whole. So may a program whose answer was
        // lost: it is changed in one go.
        const isAsAfter = String(describeHabits(now)) === String(describeHabits(after));
        const mayBeDone = result.startsWith('was closed') || name.startsWith('program');
        // A save that failed without a closing must leave `habits`, even if all its writes
        // arrived; one that worked must leave `after`.
        const expected = result === 'did' || (mayBeDone && isAsAfter) ? after : habits;
        // `run` and `steps` stand on both sides so that a mismatch prints how it came about.
        expect({ run, steps, habits: describeHabits(now) }).toEqual({
          run,
          steps,
          habits: describeHabits(expected),
        });
        // The map holds one entry per metric, so a doubled habit shows only in the longer list.
        expect(now.size).toBe(present.length);
        habits = expected;
      }
    }
  },
  30_000 + RUNS * 2000,
);
