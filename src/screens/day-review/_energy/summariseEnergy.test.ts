/*
 * Runs whole days through the summary and checks the averages, the trend and the chosen sentence.
 * Small builders fill in the sources, so that each case states just what matters to it.
 */
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { sampleEntry } from '@test/sampleEntry';

import type { EnergySources } from './findKeyInsight';
import { summariseEnergy } from './summariseEnergy';

const at = (time: string) => parseDate(`2026-03-05T${time}`).getTime();
const rating = (time: string, answer: number, context?: string) =>
  ({ timestamp: at(time), answer, context }) as CheckInResponse;
const meal = (title: string, time: string) => sampleEntry({ id: title, title, timestamp: at(time) });
/**
 * Sources left out stay empty, so they cannot supply a sentence of their own.
 */
const day = (sources: Partial<EnergySources>): EnergySources => ({
  checkIns: [],
  previousCheckIns: [],
  meals: [],
  workouts: [],
  glucoseStates: [],
  sleep: null,
  ...sources,
});

test('sums up a day, its parts and how it compares', () => {
  // The average is (4 + 2 + 3) / 3 = 3, one below the day before. 11:59 still belongs to the
  // morning and 17:00 already to the evening.
  const checkIns = [rating('08:00', 4), rating('11:59', 2), rating('17:00', 3)];
  expect(summariseEnergy(day({ checkIns, previousCheckIns: [rating('09:00', 4)] }))).toMatchObject({
    overallAverage: 3,
    trend: 'down',
    partsOfDay: [
      { title: 'Morning', average: 3, range: [2, 4] },
      { title: 'Afternoon' },
      { title: 'Evening', average: 3 },
    ],
  });
});

const lunch = meal('Pasta', '12:00');
/**
 * Both starts lie within two hours of the lunch at 12:00, so the spike is tied to it.
 */
const spike = { type: 'spike', startTime: at('12:30'), unroundedStartTime: at('12:31') };

// The cases follow the order in which explanations are tried. Pasta at 12:00 reaches the rating at
// 14:00 but not the one at 14:01, so the second case falls through to the parts of the day. In the
// case with notes, "tired" beside a 4 is not borne out, which leaves the coffee.
test.each<[string, Partial<EnergySources>, string | undefined]>([
  [
    'a meal with a spike',
    {
      checkIns: [rating('09:00', 4), rating('14:00', 2)],
      meals: [lunch],
      glucoseStates: [spike as never],
    },
    'Your energy was lower after “Pasta”, when your glucose spiked.',
  ],
  [
    'a meal that was over for long',
    { checkIns: [rating('09:00', 3), rating('14:01', 5), rating('18:00', 3)], meals: [lunch] },
    'Your energy was highest in the afternoon.',
  ],
  [
    'a workout',
    {
      checkIns: [rating('09:00', 2), rating('13:00', 4)],
      workouts: [{ ...meal('Outdoor Run', '11:00'), endTimestamp: at('12:00') }],
    },
    'Your energy was higher after your run.',
  ],
  [
    'notes that the ratings bear out',
    { checkIns: [rating('09:00', 4, 'tired'), rating('10:00', 4, 'Coffee!')] },
    'Your notes link good energy to food.',
  ],
  [
    'ups and downs in one morning',
    { checkIns: [rating('08:00', 1), rating('09:00', 5), rating('10:00', 3)] },
    undefined,
  ],
  [
    'a day of small changes',
    { checkIns: [rating('08:00', 3), rating('13:00', 3), rating('18:00', 3)] },
    'Your energy stayed even through the day.',
  ],
  ['a single rating', { checkIns: [rating('09:00', 4)] }, undefined],
])('the sentence on %s', (_, sources, sentence) => {
  expect(summariseEnergy(day(sources)).keyInsight).toBe(sentence);
});
