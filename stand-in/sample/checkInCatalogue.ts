import type { CheckInV2, GoalType, SetCheckInConfigurationInput, UserCheckInSchedule } from '../types';

interface CatalogueEntry extends CheckInV2 {
  /** What the backend proposes. */
  schedules: UserCheckInSchedule[];
}

const daily = (notificationEnabled: boolean, ...activeAt: string[]): UserCheckInSchedule[] => [
  { trigger: 'timetable', activeAt, notificationEnabled, dayOfWeek: 0 },
];
const ask = (id: string, text: string, ...labels: string[]) => ({
  id,
  text,
  config: { options: labels.map((label, value) => ({ label, value })) },
});
const MORNING = '09:00:00';
const AFTERNOON = '13:00:00';
const EVENING = '18:00:00';
const ANYTIME = '00:00:00';

const supplement = (
  id: string,
  subType: NonNullable<CheckInV2['subType']>,
  title: string,
  question: string,
  schedules: UserCheckInSchedule[],
): CatalogueEntry => ({
  id,
  title,
  type: 'SUPPLEMENT',
  subType,
  category: 'REMINDER',
  questions: [ask(`${id}-taken`, question, 'No', 'Yes')],
  schedules,
});

const SYMPTOMS = [
  'Nausea',
  'Fatigue',
  'Constipation',
  'Diarrhea',
  'Heartburn',
  'Headache',
  'Low appetite',
  'Other',
];

export const CHECK_INS: CatalogueEntry[] = [
  {
    id: 'energy',
    title: 'Energy',
    type: 'ENERGY',
    category: 'SUBJECTIVE',
    questions: [
      {
        id: 'energy-level',
        text: 'How is your energy?',
        config: {
          options: ['Very low', 'Low', 'Okay', 'Good', 'Great'].map((label, index) => ({
            label,
            value: index + 1,
          })),
        },
      },
    ],
    schedules: [
      ...daily(false, MORNING, AFTERNOON, EVENING),
      { trigger: 'previous_response', activeAt: [], notificationEnabled: true, dayOfWeek: 0 },
      { trigger: 'meal', activeAt: [], notificationEnabled: false, dayOfWeek: 0 },
    ],
  },
  {
    id: 'weight',
    title: 'Weigh-in',
    type: 'WEIGHT',
    category: 'REMINDER',
    questions: [{ id: 'weight-today', text: 'Weigh yourself', config: null }],
    schedules: daily(true, MORNING),
  },
  {
    id: 'water',
    title: 'Water',
    type: 'WATER',
    category: 'REMINDER',
    questions: [ask('water-glass', 'Drink a glass of water', 'No', 'Yes')],
    schedules: daily(false, MORNING),
  },
  supplement('omega-3', 'OMEGA_3', 'Omega-3', 'Take your omega-3', daily(false, ANYTIME)),
  supplement(
    'psyllium-husk',
    'PSYLLIUM_HUSK',
    'Psyllium husk',
    'Take your psyllium husk',
    daily(true, AFTERNOON),
  ),
  supplement('protein', 'PROTEIN', 'Protein', 'Have your protein shake', daily(true, MORNING)),
  supplement('zadu', 'ZADU', 'Zadu nattokinase', 'Take your nattokinase', daily(true, EVENING)),
  {
    id: 'glp1-medication',
    title: 'GLP-1 medication',
    type: 'SUPPLEMENT',
    subType: 'GLP1_MEDICATION',
    category: 'REMINDER',
    questions: [
      {
        id: 'glp1-dose',
        text: 'Take your GLP-1 medication',
        config: {
          options: [
            { label: 'Taken', value: 1 },
            { label: 'On hold', value: -1 },
            { label: 'Not started', value: -2 },
          ],
        },
      },
      {
        id: 'glp1-symptoms',
        text: 'How are you feeling?',
        config: {
          // Each is one bit of the answer.
          options: [{ label: 'Nothing to report', value: 0 }].concat(
            SYMPTOMS.map((label, index) => ({ label, value: 2 ** index })),
          ),
        },
      },
    ],
    schedules: [{ trigger: 'timetable', activeAt: [MORNING], notificationEnabled: true, dayOfWeek: 2 }],
  },
];

/** Each goal brings its own check-ins along. */
export function isProposedFor(
  goal: GoalType | null | undefined,
  { id, type, subType }: Omit<CheckInV2, 'questions'>,
) {
  if (subType === 'GLP1_MEDICATION') return goal === 'GLP1_PROGRAM';
  if (type === 'WEIGHT') return goal === 'WEIGHT_MANAGEMENT' || goal === 'GLP1_PROGRAM';
  return type !== 'SUPPLEMENT' || (id === 'psyllium-husk' && goal === 'IMPROVE_BIOMARKER_APOB');
}

const chooseAll = (checkInIds: string[]): SetCheckInConfigurationInput[] =>
  checkInIds.map((checkInId) => ({
    checkInId,
    scheduleUpdates: CHECK_INS.find(({ id }) => id === checkInId)?.schedules ?? [],
  }));

/** What a member with sample days has chosen before the world began. */
export const SAMPLE_CHOICE = chooseAll(['energy', 'weight', 'water', 'omega-3', 'psyllium-husk']);

/** With a weekly dose on that day, 1 to 7 for Sunday to Saturday. */
export const sampleGLP1Choice = (dayOfWeek: number): SetCheckInConfigurationInput[] => [
  ...chooseAll(['energy', 'weight', 'water']),
  {
    checkInId: 'glp1-medication',
    scheduleUpdates: [{ trigger: 'timetable', activeAt: [MORNING], notificationEnabled: true, dayOfWeek }],
  },
];
