/*
 * Checks how dose schedules become a next dose, display text and refresh delays, and how program
 * weeks pick a story. Each test passes fixed moments where the result depends on the clock, so
 * most expectations can be worked out by hand from Wednesday, 18 June 2025.
 */
import {
  formatGLP1ScheduleTime,
  getGLP1BannerDoseDetail,
  getGLP1DoseFrequencyFromSchedules,
  getGLP1DoseRelativeCopy,
  isGLP1ScheduleDueToday,
} from './glp1DoseSchedule';
import {
  buildLocalGLP1NextDose,
  getGLP1CompletedDoseDayRefreshDelay,
  getGLP1DoseProminenceBoundaryDelay,
  isGLP1NextDoseProminent,
} from './glp1NextDose';
import { getGLP1ProgramWeek, selectGLP1FeaturedStorySlug } from './glp1ProgramWeek';

const HOUR_MS = 3_600_000;
/**
 * The meal schedule stands first and has a day of its own, 3, so code that took the first schedule
 * instead of the timetable one would fail. In dayOfWeek 0 is daily and 1 to 7 run from Sunday to
 * Saturday.
 */
const schedule = (dayOfWeek: number, ...activeAt: string[]) => [
  { trigger: 'meal', activeAt: [], notificationEnabled: true, dayOfWeek: 3 },
  { trigger: 'timetable', activeAt, notificationEnabled: true, dayOfWeek },
];
/**
 * A date-time without an offset is read as local time, so the cases are written in wall-clock
 * time.
 */
const at = (text: string) => new Date(text).getTime();

// 18 June 2025 is a Wednesday.
test.each([
  ['daily, an hour before', schedule(0, '18:00:00'), '2025-06-18T17:00', 'due', true, '2025-06-18T18:00'],
  ['daily, on the minute', schedule(0, '18:00:00'), '2025-06-18T18:00', 'due', true, '2025-06-18T18:00'],
  ['daily, an hour late', schedule(0, '18:00:00'), '2025-06-18T19:00', 'overdue', true, '2025-06-18T18:00'],
  [
    'weekly, 23 hours ahead',
    schedule(5, '09:00:00'),
    '2025-06-18T10:00',
    'upcoming',
    true,
    '2025-06-19T09:00',
  ],
  [
    'weekly, 25 hours ahead',
    schedule(5, '09:00:00'),
    '2025-06-18T08:00',
    'upcoming',
    false,
    '2025-06-19T09:00',
  ],
  [
    'the day after a weekly one',
    schedule(3, '13:00:00'),
    '2025-06-18T10:00',
    'upcoming',
    false,
    '2025-06-24T13:00',
  ],
  [
    'at no set time',
    schedule(4, '00:00:00', '18:00:00'),
    '2025-06-18T08:00',
    'due',
    true,
    '2025-06-18T09:00',
  ],
  [
    'over a change of the clock',
    schedule(1, '09:00:00'),
    '2025-11-01T12:00',
    'upcoming',
    true,
    '2025-11-02T09:00',
  ],
])('the next dose, %s', (_, schedules, now, status, isActionable, due) => {
  // Due at 09:00 on the 19th, 10:00 the day before is 23 hours ahead and actionable, while 08:00
  // is 25 hours ahead and is not.
  const dose = buildLocalGLP1NextDose({ schedules, now: at(now) });
  expect(dose).toMatchObject({ status, isActionable, scheduledDate: due.slice(0, 10) });
  // scheduledAt is in UTC and the expected text is local, so both are turned into milliseconds
  // before they are compared.
  expect(at(dose?.scheduledAt ?? '')).toBe(at(due));
});

test('a schedule that cannot be read has no dose', () => {
  // The list covers no schedules at all, an empty list, a day past 7, a fraction and a negative
  // day.
  for (const schedules of [undefined, [], schedule(8, '09:00:00'), schedule(2.5), schedule(-1)]) {
    expect(buildLocalGLP1NextDose({ schedules })).toBeNull();
    expect(getGLP1DoseFrequencyFromSchedules(schedules)).toBeNull();
    expect(isGLP1ScheduleDueToday(schedules)).toBe(false);
    const medication = { medicationName: 'Zepbound®', doseAmount: '2.5 mg' };
    expect(getGLP1BannerDoseDetail({ ...medication, schedules })).toContain('Dose day');
  }
});

test('a schedule in words', () => {
  const now = at('2025-06-18T12:00');
  expect(getGLP1DoseRelativeCopy(5, now)).toBe('tomorrow');
  // Midnight has no named part of the day, so the text comes from the evening entry behind it.
  expect(formatGLP1ScheduleTime(schedule(0, '00:00:00', '18:00:00'))).toBe('6:00 PM');
  const medication = { medicationName: 'Ozempic®', doseAmount: '0.5 mg', schedules: schedule(2, '09:00:00') };
  expect(getGLP1BannerDoseDetail(medication)).toBe('Ozempic® 0.5 mg · Mondays 9 AM');
  // Either gap alone, a missing amount or the "other" medication, is enough to fall back to the
  // frequency.
  for (const unknown of [{ doseAmount: null }, { medicationName: 'Not sure / other' }])
    expect(getGLP1BannerDoseDetail({ ...medication, ...unknown, doseFrequency: 'weekly' })).toBe(
      'Your weekly dose',
    );
});

test('a dose is prominent from a day ahead until it is done', () => {
  const now = at('2025-06-18T12:00');
  // The dose is 30 hours away, so it becomes prominent after 30 - 24 = 6 hours. isActionable is
  // false to make the result depend on the time left.
  const dose = {
    scheduledAt: new Date(now + 30 * HOUR_MS).toISOString(),
    scheduledDate: '2025-06-19',
    status: 'upcoming',
    isActionable: false,
  };
  expect(isGLP1NextDoseProminent(dose, now)).toBe(false);
  expect(getGLP1DoseProminenceBoundaryDelay(dose, now)).toBe(6 * HOUR_MS);
  expect(isGLP1NextDoseProminent(dose, now + 6 * HOUR_MS)).toBe(true);

  // Completed wins over isActionable, which is true here on purpose.
  const done = { ...dose, scheduledDate: '2025-06-18', status: 'completed', isActionable: true };
  expect(isGLP1NextDoseProminent(done, now)).toBe(false);
  // From noon to the midnight that ends the 18th is 12 hours. For a dose of the 17th that midnight
  // has passed, and the negative delay is raised to 0.
  expect(getGLP1CompletedDoseDayRefreshDelay(done, now)).toBe(12 * HOUR_MS);
  expect(getGLP1CompletedDoseDayRefreshDelay({ ...done, scheduledDate: '2025-06-17' }, now)).toBe(0);
});

test('weeks count from the first day, and choose the story', () => {
  const week = (now: string, start = '2025-01-01') => getGLP1ProgramWeek(start, at(now));
  // Six days after the start is still week 1, seven days after is week 2, and a date before the
  // start is held at week 1.
  expect([week('2025-01-07T23:00'), week('2025-01-08T01:00'), week('2024-12-20T12:00')]).toEqual([1, 2, 1]);
  // The start lacks its leading zeros and is rejected, so the week is 1. Read as 8 January it
  // would be 52 days back, which is week 8.
  expect(week('2025-03-01T12:00', '2025-1-8')).toBe(1);
  // This state has no story of its own, and week 9 is capped at 6, the last story of the weeks.
  expect(selectGLP1FeaturedStorySlug({ treatmentState: 'already_taking', weekNumber: 9 })).toBe(
    'glp1-program-plateaus',
  );
  // Here the state has a story, which goes before the one of week 2.
  expect(selectGLP1FeaturedStorySlug({ treatmentState: 'maintenance', weekNumber: 2 })).toBe(
    'glp1-program-maintenance',
  );
  expect(selectGLP1FeaturedStorySlug({ weekNumber: 3 })).toBe('glp1-program-protein');
});
