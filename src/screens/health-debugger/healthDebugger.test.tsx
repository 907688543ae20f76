/*
 * Runs the status hook and the export against a simulated health store whose permissions, records
 * and read hook each test sets up. The first test gives several kinds a different reason to fail
 * and expects a single one to be fine. The second checks the range, the file and the refusal of a
 * day that is no date. Sharing is mocked, so the file can be inspected through the call's
 * arguments.
 */
import '@test/signedOutPhone';
import { renderHook, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { shareTextFile } from '@/platform/shareTextFile';
import { healthStoreOfTest } from '@test/healthConnect';

import { exportHealthRecords } from './_data/exportHealthRecords';
import { getHealthDebuggerItems } from './_data/healthDebuggerItems';
import * as kinds from './_data/healthKinds';
import { useStatusForDataTypes } from './_data/useStatusForDataTypes';

jest.mock('@/platform/shareTextFile', () => ({ shareTextFile: jest.fn(async () => true) }));

const now = Date.now();
/**
 * One minute long and ending now, so it lies within the recent days that the readers look at.
 */
const recorded = { id: 'one', from: now - 60_000, to: now, value: 70 };

test('a kind is fine only when it was asked for and has records, whatever becomes of the others', async () => {
  AppState.currentState = 'active';
  healthStoreOfTest.granted = [
    { accessType: 'read', recordType: 'ExerciseSession' },
    { accessType: 'read', recordType: 'SleepSession' },
    { accessType: 'read', recordType: 'HeartRate' },
    { accessType: 'read', recordType: 'Hydration' },
  ];
  // Heart rate alone has both permission and a record. Steps has a record but no permission, while
  // workouts and water have permission but no record.
  healthStoreOfTest.records = { HeartRate: [recorded], SleepSession: [recorded], Steps: [recorded] };
  // Sleep has both as well, but its read throws. The kinds after it must still get their status.
  healthStoreOfTest.onRead = (type) => {
    if (type === 'SleepSession') throw new Error('Broken');
  };
  const items = getHealthDebuggerItems(false);
  const { result } = renderHook(() => useStatusForDataTypes(items));
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(
    items.filter((_, index) => result.current.getState(index) === 'ok').map(({ label }) => label),
  ).toEqual(['Heart Rate']);
});

test('the export of a night begins on the evening before and keeps the records as they are', async () => {
  const days: string[] = [];
  // Notes the first and last day of each read, which shows the range that was really asked for.
  healthStoreOfTest.onRead = (_type, from, to) =>
    void days.push([from, to].map((time) => new Date(time).toDateString()).join(' to '));
  healthStoreOfTest.records = { SleepSession: [recorded] };
  const { raw } = kinds.sleep;
  // The raw part is optional in the type, so this check narrows it before the spread.
  if (!raw) throw new Error('Sleep can be exported');
  const onRead = jest.fn();
  await exportHealthRecords({ ...raw, day: '2026-03-08', memberId: 'ann', onRead });

  expect(days).toEqual(['Sat Mar 07 2026 to Sun Mar 08 2026']);
  expect(shareTextFile).toHaveBeenCalledWith({
    name: 'ann-sleep-2026-03-08.json',
    text: JSON.stringify(onRead.mock.calls[0]?.[0]),
    type: 'application/json',
  });
  // A day that cannot be parsed must reject before anything is shared, so the call count below
  // stays at one.
  await expect(exportHealthRecords({ ...raw, day: '../../etc', memberId: 'ann', onRead })).rejects.toThrow(
    'Invalid time',
  );
  expect(shareTextFile).toHaveBeenCalledTimes(1);
});
