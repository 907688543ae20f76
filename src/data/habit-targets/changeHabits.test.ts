import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { resetMemberData } from '@/lib/memberData';
import { withStandIn } from '@test/withStandIn';

import { getCachedHabitConfigurations } from './cachedHabits';
import { changeHabits } from './changeHabits';
import { getTargetsForDayQuery } from './getTargetsForDayQuery';

const standIn = withStandIn();
const today = getTodaysDateFormatted();

const OLD = [
  'total_protein 70',
  'total_fiber 25',
  'step_count 7000',
  'water_intake 24',
  'strenuous_workouts 2',
];
const NEW = ['total_fiber 30', 'sleep_duration 25200000', 'water_intake 64', 'strenuous_workouts 2'];

async function readHabits() {
  const habits = await getTargetsForDayQuery(today, true);
  return habits.map(({ metricType, targetValue }) => `${metricType} ${targetValue}`);
}
const change = () =>
  changeHabits(() => [
    { metric: 'total_fiber', target: 30, priority: 1 },
    { metric: 'sleep_duration', target: 25_200_000, priority: 2 },
    { metric: 'water_intake', target: 64, priority: 3 },
    { metric: 'total_protein' },
    { metric: 'step_count' },
  ]);

/** Does something to one of the requests that follow, the first of which has the number 0. */
function disturb(number: number, how: string): void {
  const line = globalThis.fetch;
  let count = 0;
  globalThis.fetch = async (...request) => {
    if (count++ !== number) return line(...request);
    globalThis.fetch = line;
    if (how === 'refused') return new Response('', { status: 500 });
    if (how === 'lost on its way back') await line(...request);
    throw new TypeError('Network request failed');
  };
}

beforeEach(async () => {
  queryClient.clear();
  await resetMemberData();
  standIn().world.written.diaries = {};
  await signInWithPassword('ann@example.com', 'sample-password');
});

const REQUESTS = [0, 1, 2, 3, 4, 5];
test.each(REQUESTS.flatMap((number) => ['refused', 'lost on its way'].map((how) => [number, how] as const)))(
  'with request %i %s the old habits stay, and a second try completes the change',
  async (number, how) => {
    const shown = getCachedHabitConfigurations();
    disturb(number, how);
    await expect(change()).rejects.toThrow(/Code: 500|Network request failed/);
    expect(await readHabits()).toEqual(OLD);
    expect(getCachedHabitConfigurations()).toEqual(shown);
    await change();
    expect(await readHabits()).toEqual(NEW);
  },
);

test.each(REQUESTS.slice(1))(
  'with only the answer to request %i lost the change is complete',
  async (number) => {
    disturb(number, 'lost on its way back');
    await change();
    expect(await readHabits()).toEqual(NEW);
  },
);

test('a habit that the backend does not take back keeps none of the others from being changed', async () => {
  const refuse = () => standIn().fail({ on: 'ConfigureTarget', code: 'No longer offered', times: 99 });
  const changed = changeHabits(
    () => [{ metric: 'total_fiber', target: 30, priority: 1 }],
    async () => {
      refuse();
      throw new Error('The program was refused');
    },
  );
  await expect(changed).rejects.toThrow('The program was refused');
  standIn().heal();
  refuse();
  await changeHabits(() => [{ metric: 'step_count' }]);
  expect(await readHabits()).not.toContain('step_count 7000');
  standIn().heal();
});
