/*
 * Checks which of a day's check-ins are shown at a given time, and in what order. Each row of the
 * table gives a time, the occurrences and the ids expected.
 */
import { arrangeCheckInsOfDay } from './arrangeCheckInsOfDay';
import type { ConfiguredCheckIn } from './ConfiguredCheckIn';

const at = (time: string) => new Date(`2025-06-18T${time}`).getTime();

/**
 * The id joins name and start, so that expected results read like "water 08:00".
 */
function checkIn(
  name: string,
  from: string,
  to: string,
  more: Partial<ConfiguredCheckIn> = {},
): ConfiguredCheckIn {
  return {
    scheduledCheckInId: `${name} ${from}`,
    checkInId: name,
    title: name,
    type: 'SUPPLEMENT',
    subType: null,
    category: 'REMINDER',
    activeAt: at(from),
    expiresAt: at(to),
    isComplete: false,
    content: [],
    ...more,
  };
}
const rating = (from: string, to: string, isComplete = false) =>
  checkIn('energy', from, to, { type: 'ENERGY', category: 'SUBJECTIVE', isComplete });

/**
 * At 11:00 the answered rating holds until 13:00 and hides the other two. At 14:00 it has expired,
 * so both of those show.
 */
const ratings = [rating('09:00', '13:00', true), rating('13:00', '18:00'), rating('18:00', '23:59')];
const twice = (isFirstDone: boolean) => [
  checkIn('water', '08:00', '23:59', { isComplete: isFirstDone }),
  checkIn('water', '20:00', '23:59'),
];

// In the row on order, 11:30 is due at 12:00, a start at midnight counts as having no set time,
// and 18:00 is still to come. At 23:59:30 both water reminders are past their end at 23:59.
test.each([
  ['an answered rating hides the others while it holds', '11:00', ratings, ['energy 09:00']],
  ['then the next ones come', '14:00', ratings, ['energy 13:00', 'energy 18:00']],
  ['of a reminder the first that is due shows', '12:00', twice(false), ['water 08:00']],
  ['once done, it stays done for the day', '21:00', twice(true), ['water 08:00']],
  [
    'what is due comes first, then what has no time, then what comes later',
    '12:00',
    [
      checkIn('evening', '18:00', '23:59'),
      checkIn('anytime', '00:00', '23:59'),
      checkIn('noon', '11:30', '23:59'),
    ],
    ['noon 11:30', 'anytime 00:00', 'evening 18:00'],
  ],
  ['what has expired is gone', '23:59:30', twice(false), []],
])('%s', (_, now, checkIns, shown) => {
  expect(arrangeCheckInsOfDay(checkIns, at(now)).map(({ scheduledCheckInId }) => scheduledCheckInId)).toEqual(
    shown,
  );
});
