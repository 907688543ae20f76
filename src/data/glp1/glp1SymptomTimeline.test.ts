/*
 * Checks that symptom answers are filtered, sorted and grouped by day, and that an entry reads
 * well aloud. The fixtures build a question whose options are bits and responses to it at given
 * local times.
 */
import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import { CheckInSubType, CheckInType } from '@/data/gql/enums';

import { buildGLP1SymptomTimeline, getGLP1SymptomEntryAccessibilityLabel } from './glp1SymptomTimeline';

/**
 * Each symptom is one bit: None is 0, Nausea 2 ** 0 = 1 and Fatigue 2 ** 1 = 2. An answer of 3
 * therefore means both.
 */
const options = ['None', 'Nausea', 'Fatigue'].map((label, index) => ({
  label,
  value: index && 2 ** (index - 1),
}));
const context = {
  checkInId: 'glp1',
  scheduledCheckInId: 'occurrence',
  symptomQuestion: { id: 'symptoms', text: 'How are you?', config: { options } },
};
const response = (time: string, answer: number, more: Partial<CheckInResponse> = {}): CheckInResponse => ({
  id: time,
  checkInId: 'glp1',
  questionId: 'symptoms',
  questionText: '',
  scheduledCheckInId: null,
  type: CheckInType.Supplement,
  subType: CheckInSubType.Glp1Medication,
  possibleAnswers: [],
  timestamp: new Date(time).getTime(),
  answer,
  ...more,
});

test('answers stand under their day, newest first', () => {
  // The responses go in oldest first, so the order has to be reversed. The answer 8 matches no
  // option and yields no labels, and the response to the 'dose' question has to drop out.
  const groups = buildGLP1SymptomTimeline({
    context,
    now: new Date('2025-03-05T12:00').getTime(),
    responses: [
      response('2024-12-30T10:00', 8),
      response('2025-03-03T23:50', 1),
      response('2025-03-04T00:10', 3, { context: ' after lunch ' }),
      response('2025-03-04T09:05', 0, { context: '  ' }),
      response('2025-03-05T08:00', 1, { questionId: 'dose' }),
    ],
  });
  // 23:50 and 00:10 are only 20 minutes apart but fall under different days. The year appears just
  // for the answer from 2024.
  expect(groups.map(({ label }) => label)).toEqual(['Yesterday', 'Monday, Mar 3', 'Monday, Dec 30, 2024']);
  expect(
    groups.flatMap(({ entries }) => entries.map(({ note, symptomLabels }) => [...symptomLabels, note])),
  ).toEqual([[null], ['Nausea', 'Fatigue', 'after lunch'], ['Nausea', null], [null]]);
  const [latest, earlier] = groups[0]?.entries ?? [];
  expect(latest?.isNoneReported).toBe(true);
  expect(earlier && getGLP1SymptomEntryAccessibilityLabel('Yesterday', earlier)).toBe(
    'Yesterday, 12:10 AM, Nausea, Fatigue, after lunch.',
  );
});
