/*
 * Checks against the real database module that many pending badges share one observation of the
 * newest glucose, and that they appear as soon as a recent reading is written.
 */
import { act, render, screen } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { GlucoseSchema } from '@/data/dbConfig/GlucoseSchema';
import { type Operation, insert } from '@/lib/database/operations';
import { HOUR_MS } from '@/lib/dateHelper/units';
import { sampleEntry } from '@test/sampleEntry';

import { ZoneOrEntryScore } from './ZoneOrEntryScore';

const write = (...operations: Operation[]) => act(() => database.write((writer) => writer.batch(operations)));
const reading = (age: number) =>
  insert(GlucoseSchema, { timestamp: Date.now() - age, kind: 'timeseries', value: 90 });
const zone = (id: string) => ({
  id,
  userId: null,
  range: [0, 1] as [number, number],
  stats: {},
  entries: [sampleEntry({ timestamp: Date.now() })],
});

// A reading 25 hours old falls outside the 24 hour window, so no clock shows at first; one of 1
// hour brings out all 20.
test('a screen full of pending scores asks once for the newest glucose', async () => {
  // The spy must be set before the badges mount, or their first observation would go uncounted.
  const observe = jest.spyOn(database, 'observe');
  await write(reading(25 * HOUR_MS));
  const ids = Array.from({ length: 20 }, (_, index) => String(index));
  const badges = ids.map((id) => <ZoneOrEntryScore key={id} zone={zone(id)} />);
  const { unmount } = render(<>{badges}</>);
  await act(async () => {});
  expect(screen.queryAllByLabelText('Score pending')).toHaveLength(0);
  await write(reading(HOUR_MS));
  expect(await screen.findAllByLabelText('Score pending')).toHaveLength(20);
  expect(observe).toHaveBeenCalledTimes(1);
  unmount();
});
