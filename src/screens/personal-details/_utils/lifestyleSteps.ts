/*
 * Holds the lifestyle questions in the order they are asked and works out which part of them to
 * show. Positions in the list serve as indexes, so the order of the list and the groups that are
 * edited together depend on each other.
 */
import type { HealthProfileOption } from '@/data/health-profile/HealthProfileOption';
import { PersonalDetailsOptions } from '@/data/health-profile/healthProfileOptions';
import type { LifestyleStep } from '@/data/health-profile/lifestyleAnswers';

interface Question {
  step: LifestyleStep;
  text: string;
  options: readonly HealthProfileOption[];
}

/**
 * Questions of one group must stay next to each other, with the group's last one named in
 * GROUP_ENDS: a range covers everything between its start and end.
 */
export const LIFESTYLE_STEPS: readonly Question[] = [
  {
    step: 'sleep',
    text: 'How much sleep do you usually get?',
    options: PersonalDetailsOptions.SLEEP_HOURS_OPTIONS,
  },
  {
    step: 'stress',
    text: 'How would you rate your stress most days?',
    options: PersonalDetailsOptions.STRESS_LEVEL_OPTIONS,
  },
  {
    step: 'exercise',
    text: 'How many days per week do you exercise?',
    options: PersonalDetailsOptions.EXERCISE_DAYS_OPTIONS,
  },
  {
    step: 'alcohol',
    text: 'How much alcohol do you usually drink?',
    options: PersonalDetailsOptions.ALCOHOL_CONSUMPTION_OPTIONS,
  },
  {
    step: 'tobacco',
    text: 'Do you currently use tobacco or nicotine?',
    options: PersonalDetailsOptions.TOBACCO_USE_OPTIONS,
  },
];

/** The review shows some answers in one row: they are changed together. */
const GROUP_ENDS: Readonly<Record<LifestyleStep, LifestyleStep>> = {
  sleep: 'stress',
  stress: 'stress',
  exercise: 'exercise',
  alcohol: 'tobacco',
  tobacco: 'tobacco',
};

/** The places of the first and the last question to ask. */
export function getLifestyleRange(scrollTo: string | undefined, editMode: boolean) {
  // findIndex gives -1 for a missing or unknown name, which becomes 0, the first question.
  const start = Math.max(
    0,
    LIFESTYLE_STEPS.findIndex(({ step }) => step === scrollTo),
  );
  // Start is within the list, so the fallback serves the type checker, which treats an indexed
  // item as possibly undefined.
  const groupEnd = GROUP_ENDS[LIFESTYLE_STEPS[start]?.step ?? 'sleep'];
  // Editing from "sleep" gives 0 to 1, from "exercise" 2 to 2, and from "stress" 1 to 1, as a
  // group is not rewound to its first question. Outside edit mode the end is 4 wherever it starts.
  const end = editMode
    ? LIFESTYLE_STEPS.findIndex(({ step }) => step === groupEnd)
    : LIFESTYLE_STEPS.length - 1;
  return { start, end };
}
