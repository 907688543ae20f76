/*
 * Checks the order of screens by walking the whole flow: each result of `getNextStep` is fed back
 * in until there is none, and the routes passed are compared with the expected list. A separate
 * test covers an answer that changes the facts in mid-flow.
 */
import { type FlowFacts, getNextStep } from './getNextStep';

/**
 * With these facts no question is left open, so each case states only what differs.
 */
const KNOWN: FlowFacts = {
  programType: 'HEART_HEALTH',
  isGLP1ProgramEnabled: true,
  takesGLP1Medication: true,
  hasWeeklyDose: true,
  hasRecentWeight: true,
  needsIdealWeight: true,
  hasIdealWeight: true,
  hasActivityLevel: true,
  hasExistingHabitsToKeep: false,
};
const UNKNOWN = { hasRecentWeight: false, hasIdealWeight: false, hasActivityLevel: false };

function routesOf(facts: Partial<FlowFacts>): string[] {
  const routes: string[] = [];
  let next: string | undefined = 'ProgramSelection';
  // The assignment is also the loop's condition: it ends on the `undefined` that follows
  // 'ProgramReview'. The starting route is not part of the result.
  while ((next = getNextStep({ ...KNOWN, ...facts }, next))) routes.push(next);
  return routes;
}
const WEIGHT_QUESTIONS = ['CurrentWeight', 'IdealWeight', 'ActivityLevel'];

test.each([
  [{}, ['ProgramPreview', 'ProgramReview']],
  [UNKNOWN, ['ProgramPreview', ...WEIGHT_QUESTIONS, 'ProgramReview']],
  [
    { ...UNKNOWN, needsIdealWeight: false },
    ['ProgramPreview', 'CurrentWeight', 'ActivityLevel', 'ProgramReview'],
  ],
  [{ hasExistingHabitsToKeep: true }, ['ProgramPreview', 'SelectSecondaryHabits', 'ProgramReview']],
  [{ programType: 'EXPLORE_METABOLISM' }, ['ProgramChangeHabitSelection', 'ProgramReview']],
  [
    { programType: 'GLP1_PROGRAM' },
    ['ProgramPreview', 'GLP1TreatmentState', 'GLP1MedicationDetails', 'GLP1DoseDayTime', 'ProgramReview'],
  ],
  [
    { programType: 'GLP1_PROGRAM', hasWeeklyDose: false },
    ['ProgramPreview', 'GLP1TreatmentState', 'GLP1MedicationDetails', 'ProgramReview'],
  ],
  [
    { programType: 'GLP1_PROGRAM', takesGLP1Medication: false },
    ['ProgramPreview', 'GLP1TreatmentState', 'ProgramReview'],
  ],
  [{ programType: 'GLP1_PROGRAM', isGLP1ProgramEnabled: false }, ['ProgramPreview', 'ProgramReview']],
] satisfies [Partial<FlowFacts>, string[]][])('%j', (facts, routes) => {
  expect(routesOf(facts)).toEqual(routes);
});

// 'CurrentWeight' is no longer needed once the weight is known, but its place must still be found.
test('an answered step still leads to the one after it', () => {
  expect(getNextStep({ ...KNOWN, ...UNKNOWN, hasRecentWeight: true }, 'CurrentWeight')).toBe('IdealWeight');
});
