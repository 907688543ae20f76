/*
 * Drives the settings store through its setters and looks at what a save would send. The changed
 * entries are laid over a fixed configuration with layChangesOver, so no backend takes part. The
 * steps build on each other, since they share one store that is not reset in between.
 */
import { type DefaultCheckInConfiguration, layChangesOver } from './CheckInConfigEntry';
import type { CheckInSchedule } from './checkInSchedules';
import {
  setCheckInData,
  setCheckInDayOfWeek,
  setCheckInNotification,
  setCheckInTimeOfDay,
  toggleCheckInEnabled,
  useCheckInConfigStore,
} from './useCheckInConfigStore';

const schedule = (trigger: string, notificationEnabled: boolean, ...activeAt: string[]): CheckInSchedule => ({
  trigger,
  activeAt,
  notificationEnabled,
  dayOfWeek: 0,
});
const offered = (id: string, ...schedules: CheckInSchedule[]): DefaultCheckInConfiguration => ({
  checkIn: { id, title: id, type: 'WEIGHT', subType: null, category: 'REMINDER', questions: [] },
  schedules,
});
const weight = offered('weight', schedule('timetable', true, '09:00:00'), schedule('meal', false));
const water = offered('water', schedule('timetable', false, '00:00:00'));
const mine = (configuration: DefaultCheckInConfiguration) => ({ ...configuration, id: 'mine' });
/**
 * Water is not among them, so a save leaves it out until it is switched on.
 */
const present = [mine(weight), mine(offered('retired', schedule('timetable', true)))];

/**
 * Looked up anew for each call: toggleCheckInEnabled takes enabled from the entry it is given, and
 * an old one would switch the wrong way.
 */
const entry = (id: string) => useCheckInConfigStore.getState().configs.find((config) => config.id === id)!;
/** What a save would make of a check-in: its schedules in short, or nothing when it would be off. */
const saved = (id: string) =>
  layChangesOver(
    present,
    useCheckInConfigStore.getState().configs.filter(({ change }) => change),
  )
    .find(({ checkInId }) => checkInId === id)
    ?.scheduleUpdates.map(
      ({ trigger, activeAt, dayOfWeek, notificationEnabled }) =>
        `${trigger} ${String(activeAt)} ${dayOfWeek} ${notificationEnabled ? 'on' : 'off'}`,
    );

test('a choice keeps what is not on offer any more, and each change reaches the save', () => {
  setCheckInData([], [weight, water], present);
  // This schedule has no times, and an empty list turns into no text, hence the two spaces.
  expect(saved('retired')).toEqual(['timetable  0 on']);
  expect(saved('water')).toBeUndefined();

  toggleCheckInEnabled(entry('water'));
  setCheckInTimeOfDay(entry('water'), 'evening');
  // Water's timetable exists already, so the evening replaces its time while the notification
  // stays off as by default.
  expect(saved('water')).toEqual(['timetable 18:00:00 0 off']);
  // Also switches the timetable's notification off, which is why the save below ends in 'off'
  // although weight began with 'on'.
  setCheckInTimeOfDay(entry('weight'), 'anytime');
  setCheckInDayOfWeek(entry('weight'), 7);
  setCheckInNotification(entry('weight'), 'meal', true);
  expect(saved('weight')).toEqual(['timetable 00:00:00 7 off', 'meal  0 on']);

  toggleCheckInEnabled(entry('weight'));
  expect(saved('weight')).toBeUndefined();
  // A toggle puts the default schedules back, so the midnight time, day 7 and the meal reminder
  // from before are gone.
  toggleCheckInEnabled(entry('weight'));
  expect(saved('weight')).toEqual(['timetable 09:00:00 0 on', 'meal  0 off']);
});
