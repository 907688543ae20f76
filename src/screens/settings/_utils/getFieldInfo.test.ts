/*
 * Pins the text that getFieldInfo gives for missing, empty, list, object, number and string
 * answers.
 */
import { WeightUnit } from '@/data/gql/enums';
import type { PersonalizationParams } from '@/data/user/useGetPersonalizationData';

import { getFieldInfo } from './getFieldInfo';

/**
 * Shared by both goal rows, so that the goal alone decides whether the weight is shown or reads
 * 'N/A'.
 */
const target = { goalValues: { targetWeight: 150, targetWeightUnit: WeightUnit.Lb } };

// Each row holds the field, the answers and the expected text. Heights are in inches: 67 is 5 × 12
// + 7.
test.each<[keyof PersonalizationParams, Partial<PersonalizationParams>, string]>([
  ['sex', {}, 'Prefer not to say'],
  ['sex', { sex: 'noAnswer' }, 'Prefer not to say'],
  ['secondaryInterests', {}, 'N/A'],
  ['secondaryInterests', { secondaryInterests: [] }, 'None'],
  [
    'secondaryInterests',
    { secondaryInterests: ['longevity', 'improveEnergy'] },
    'Slow aging, Increase energy',
  ],
  ['goalValues', { ...target, weightManagementGoal: 'lose' }, '150 LB'],
  ['goalValues', { ...target, weightManagementGoal: 'maintain' }, 'N/A'],
  ['height', { height: 67 }, '5\'7"'],
  ['height', { height: 72 }, '6\'0"'],
  // 1.7 m and 80 kg, as a phone's health store tells them.
  ['height', { height: 66.92913385826772 }, '5\'6.9"'],
  ['dob', { dob: '1984-05-17' }, '1984-05-17'],
])('%s of %j reads "%s"', (field, params, text) => {
  expect(getFieldInfo(params, field)).toBe(text);
});
