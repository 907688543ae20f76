import {
  decodeSideEffectBitmask,
  encodeSideEffectBitmask,
  toggleSideEffectSelection,
} from './glp1DoseAnswers';
import { type GLP1DoseFlowStep, resolveDoseFlowStepIndex, shouldShowFullDoseFlow } from './glp1DoseFlow';
import {
  computeDoseAdherence,
  formatWeightDeltaSinceStart,
  getDoseAdherenceWindow,
  hasPriorTakenDose,
  selectBaselineWeightNearStart,
} from './glp1DoseRecap';

const at = (text: string) => new Date(text).getTime();
const options = [0, 1, 2, 4, 128].map((value) => ({ value, label: String(value) }));

test('symptoms are bits of one answer, and nothing excludes them', () => {
  expect(toggleSideEffectSelection([1, 4], 0)).toEqual([0]);
  expect(toggleSideEffectSelection([0], 4)).toEqual([4]);
  expect(toggleSideEffectSelection([4], 4)).toEqual([0]);
  expect([encodeSideEffectBitmask([0, 4]), encodeSideEffectBitmask([4, 4, 128])]).toEqual([0, 132]);
  expect(decodeSideEffectBitmask(132, options)).toEqual([4, 128]);
  for (const answer of [0, null, 8]) expect(decodeSideEffectBitmask(answer, options)).toEqual([0]);
});

test('a weekly dose is looked back on each time, a daily one on Mondays', () => {
  const [monday, tuesday] = [at('2025-06-16T12:00'), at('2025-06-17T12:00')];
  expect(shouldShowFullDoseFlow('weekly', tuesday)).toBe(true);
  expect([shouldShowFullDoseFlow('daily', monday), shouldShowFullDoseFlow('daily', tuesday)]).toEqual([
    true,
    false,
  ]);
  expect(shouldShowFullDoseFlow(null, monday)).toBe(false);
});

const SHORT: GLP1DoseFlowStep[] = ['dose', 'weight', 'recap'];
const FULL: GLP1DoseFlowStep[] = ['dose', 'sideEffects', 'weight', 'recap'];
test.each([
  ['the question that came up is not passed over', SHORT, FULL, 1, false, 'sideEffects'],
  ['the end stays the end', SHORT, FULL, 2, false, 'recap'],
  ['an answer given meanwhile leads on', SHORT, FULL, 0, true, 'sideEffects'],
  ['without an answer nothing moves', SHORT, FULL, 0, false, 'dose'],
  ['what has gone ends the flow', SHORT, ['dose'] as GLP1DoseFlowStep[], 2, false, 'dose'],
  ['the same steps, with an answer meanwhile', SHORT, SHORT, 0, true, 'weight'],
])('%s', (_, previousSteps, nextSteps, currentStepIndex, shouldAdvanceFromPending, step) => {
  const index = resolveDoseFlowStepIndex({
    previousSteps,
    nextSteps,
    currentStepIndex,
    shouldAdvanceFromPending,
  });
  expect(nextSteps[index]).toBe(step);
});

const today = at('2025-06-18T12:00');
const dose = (day: string, answer = 1, questionId = 'dose') => ({ questionId, answer, timestamp: at(day) });

test('weeks with a dose count from the first day on the medication', () => {
  const responses = [dose('2025-06-08T09:00'), dose('2025-06-17T09:00', -1), dose('2025-06-01T09:00')];
  const count = (medicationStartDate?: string) =>
    computeDoseAdherence({ responses, doseQuestionId: 'dose', medicationStartDate, today });
  expect(count('2025-06-08')).toEqual({ loggedWeeks: 2, totalWeeks: 2 });
  expect(count('2025-07-01')).toEqual({ loggedWeeks: 0, totalWeeks: 1 });
  expect(count()).toEqual({ loggedWeeks: 3, totalWeeks: 4 });
  const { start, totalWeeks } = getDoseAdherenceWindow({ medicationStartDate: '2024-04-24', today });
  expect([totalWeeks, start]).toEqual([52, new Date('2024-06-20T00:00')]);
});

test('only a dose taken on an earlier day can be felt', () => {
  const isFelt = (...responses: ReturnType<typeof dose>[]) =>
    hasPriorTakenDose({ responses, doseQuestionId: 'dose', today });
  expect(
    isFelt(dose('2025-06-18T08:00'), dose('2025-06-11T08:00', -1), dose('2025-06-11T08:00', 1, 'feeling')),
  ).toBe(false);
  expect(isFelt(dose('2025-06-17T23:00'))).toBe(true);
});

test('the weight since the start is measured from the day nearest to it', () => {
  const days = Object.entries({ '2025-06-02': 190, '2025-06-07': 181, '2025-06-13': 179 }).map(
    ([clientDateStr, weightAvg]) => ({ clientDateStr, weightAvg }),
  );
  expect(selectBaselineWeightNearStart(days, '2025-06-10')).toBe(181);
  expect(selectBaselineWeightNearStart(days, '2025-06-25')).toBeNull();
  const change = (baselineWeight: number, currentWeight: number) =>
    formatWeightDeltaSinceStart({ baselineWeight, currentWeight });
  expect([change(180, 181.46), change(180, 179.96), change(180, 177.6)]).toEqual([
    '+1.5 lbs since start',
    null,
    '-2.4 lbs since start',
  ]);
});
