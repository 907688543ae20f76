/*
 * Runs the timeline components against the app's database module with the backend silenced. Rows
 * are written to the database, components are mounted inside the app's providers, and the texts on
 * screen are read back. The tests cover the cards under the chart, the order and redraws of the
 * vertical list, and averages that change when late readings arrive. Writes and mounts wait a
 * moment within act so that database news can reach the screen.
 */
import '@test/signedOutPhone';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Profiler, type PropsWithChildren, type ReactElement } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { HeartRateSchema } from '@/data/dbConfig/HeartRateSchema';
import { type LogsModel, LogsSchema } from '@/data/dbConfig/LogsSchema';
import { ZonesSchema } from '@/data/dbConfig/ZonesSchema';
import { useTimeline } from '@/data/timeline/useTimeline';
import { MeContext } from '@/data/user/useMe';
import { insert, type Operation, update } from '@/lib/database/operations';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { delay } from '@/lib/promiseHelper';
import { noMember } from '@test/noMember';
import { sampleEntry } from '@test/sampleEntry';

import { ExerciseTimelineItem } from './ExerciseTimelineItem';
import { HorizontalTimeline } from './HorizontalTimeline';
import { SleepTimelineItem } from './SleepTimelineItem';
import { Timeline } from './Timeline';

// A request that never settles: neither an answer nor an error arrives from here to disturb what
// the written rows put on screen.
jest.mock('@/data/backend/graphqlRequestClient', () => ({
  graphqlRequestClient: { request: () => new Promise(() => {}) },
}));

const DAY = '2025-11-03';
/**
 * A date and time without a zone is read as local time.
 */
const at = (time: string) => new Date(`${DAY}T${time}`).getTime();
const STAMPS = { createdAt: 1, updatedAt: 1 };
/**
 * The id doubles as the title, so a card can be found by the name it was written with. Extra
 * fields come last and can move a log to another day.
 */
const log = (id: string, type: string, time: string, fields: Partial<LogsModel> = {}) =>
  insert(LogsSchema, {
    id,
    pubId: id,
    type,
    title: id,
    timestamp: at(time),
    state: 'active',
    machineState: 'COMPLETE',
    ...STAMPS,
    ...fields,
  });
/**
 * The pause is inside act, so updates that the write sets off are handled before the test goes on.
 */
const write = (...operations: Operation[]) =>
  act(async () => {
    await database.write((writer) => writer.batch(operations));
    await delay(100);
  });

const Providers = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <FeatureFlagsContextProvider>
      <MeContext value={noMember}>
        <NavigationContainer>{children}</NavigationContainer>
      </MeContext>
    </FeatureFlagsContextProvider>
  </QueryClientProvider>
);

/** Drawn, and ready for what comes. */
async function show(ui: ReactElement) {
  render(<Providers>{ui}</Providers>);
  await act(() => delay(100));
}

// Ids such as Sauna return in more than one test.
beforeEach(() => database.write((writer) => writer.reset()));

test('the cards below the chart begin at the newest of a day, and show the moment chosen on the chart', async () => {
  await write(
    log('Sauna', 'LIFESTYLE', '09:00'),
    log('Cinema', 'LIFESTYLE', '19:00'),
    log('Concert', 'LIFESTYLE', '20:00', { timestamp: at('20:00') + 24 * HOUR_MS }),
    log('Theatre', 'LIFESTYLE', '21:00', { timestamp: at('21:00') + 24 * HOUR_MS }),
  );
  await show(<HorizontalTimeline date={DAY} />);
  const active = () => screen.getAllByText(/ at \d/).map(({ props }) => props.children);
  await waitFor(() => expect(active()).toEqual(['Cinema at 19:00']));

  // 09:15 is 15 minutes from Sauna and 9 hours 45 minutes from Cinema.
  act(() => useTimeline.getState().updateSelectedItemIndexBasedOnTime(new Date(at('09:15'))));
  expect(active()).toEqual(['Sauna at 9:00']);

  // The same providers around it keep the component mounted, so this tests a change of date and
  // not a fresh start.
  screen.rerender(
    <Providers>
      <HorizontalTimeline date="2025-11-04" />
    </Providers>,
  );
  await waitFor(() => expect(active()).toEqual(['Theatre at 21:00']));
  expect(useTimeline.getState()).toMatchObject({ date: '2025-11-04', selectedItemId: 'Theatre' });
});

test('shows a day newest first, and draws nothing for rows that are written anew', async () => {
  // Walk runs from 12:40 to 13:45, hence the 1 hr 5 min below. Tomorrow lies one millisecond past
  // 23:59:59.999, at the next midnight, and has to stay out.
  const rows = [
    insert(ZonesSchema, {
      id: 'zone',
      pubId: 'zone',
      state: 'active',
      rangeStart: at('12:00'),
      rangeEnd: at('14:00'),
      ...STAMPS,
    }),
    log('Soup', 'FOOD_WITH_MACROS', '12:00'),
    log('Walk', 'EXERCISE', '12:40', { endTimestamp: at('13:45') }),
    log('Sauna', 'LIFESTYLE', '19:00'),
    log('Tomorrow', 'LIFESTYLE', '00:00', { timestamp: at('23:59:59.999') + 1 }),
  ];
  await write(...rows);
  const draw = jest.fn();
  await show(
    <Profiler id="timeline" onRender={draw}>
      <Timeline date={DAY} />
    </Profiler>,
  );
  const titles = () => screen.getAllByText(/Soup|Walk|Sauna|Tomorrow|Tea/).map(({ props }) => props.children);
  await waitFor(() => expect(titles()).toEqual(['Sauna', 'Walk – 1\u00a0hr 5\u00a0min', 'Soup']));
  // Lets late renders finish, as the count starts from zero after this.
  await act(() => delay(300));

  draw.mockClear();
  // The same rows with the same values: the write happens, but nothing on screen may be drawn for
  // it.
  await write(...rows);
  expect(draw).not.toHaveBeenCalled();

  // A real change still has to come through, which shows that the silence above is not a lost
  // subscription.
  await write(update(LogsSchema, { id: 'Sauna' }, { title: 'Tea' }));
  await waitFor(() => expect(titles()).toEqual(['Tea', 'Walk – 1\u00a0hr 5\u00a0min', 'Soup']));
});

test('readings that come late count in the figures of a night and of a workout', async () => {
  const read = (table: typeof GlucoseSchema, time: string, value: number) =>
    insert(table, { id: time, clientTime: at(time), timestamp: at(time), value });
  // The times of falling asleep and waking are null below, so the glucose range is the time in
  // bed, 00:00 to 07:00.
  const night = { id: 'night', date: DAY, wentToBedAt: at('00:00'), outOfBedAt: at('07:00') };
  await write(read(GlucoseSchema, '00:10', 140), read(HeartRateSchema, '12:05', 100));
  await show(
    <ApolloProvider client={cacheClient}>
      <SleepTimelineItem
        isWakeEntry={false}
        sleep={{ ...night, fellAsleepAt: null, wokeUpAt: null, totalMinutesAsleep: 420 }}
      />
      <ExerciseTimelineItem
        entry={sampleEntry({ type: 'EXERCISE', timestamp: at('12:00'), endTimestamp: at('12:30') })}
      />
    </ApolloProvider>,
  );
  await screen.findByText('140 mg/dL');
  await screen.findByText('100 bpm');
  // Glucose becomes (140 + 90) / 2 = 115 and heart rate (100 + 140) / 2 = 120.
  await write(read(GlucoseSchema, '06:00', 90), read(HeartRateSchema, '12:25', 140));
  expect(await screen.findByText('115 mg/dL')).toBeOnTheScreen();
  expect(await screen.findByText('120 bpm')).toBeOnTheScreen();
});
