import type { HealthHistoryGoalsProfile } from './HealthHistoryGoalsProfile';

/** The lifestyle questions in their order, each with the answer that it is about. */
const LIFESTYLE_FIELDS = {
  sleep: 'sleepHours',
  stress: 'stressLevel',
  exercise: 'exerciseDays',
  alcohol: 'alcoholConsumption',
  tobacco: 'tobaccoUse',
} as const;

export type LifestyleStep = keyof typeof LIFESTYLE_FIELDS;
type LifestyleAnswers = Pick<HealthHistoryGoalsProfile, (typeof LIFESTYLE_FIELDS)[LifestyleStep]>;

export const pickLifestyleAnswers = ({
  sleepHours,
  stressLevel,
  exerciseDays,
  alcoholConsumption,
  tobaccoUse,
}: HealthHistoryGoalsProfile): LifestyleAnswers => ({
  sleepHours,
  stressLevel,
  exerciseDays,
  alcoholConsumption,
  tobaccoUse,
});

/** The id of the option that shows the answer. */
export function getLifestyleOptionId(answers: LifestyleAnswers, step: LifestyleStep): string | undefined {
  const answer = answers[LIFESTYLE_FIELDS[step]];
  return typeof answer === 'boolean' ? (answer ? 'yes' : 'no') : answer;
}

export const answerLifestyle = (
  answers: LifestyleAnswers,
  step: LifestyleStep,
  optionId: string,
): LifestyleAnswers => ({
  ...answers,
  [LIFESTYLE_FIELDS[step]]: step === 'tobacco' ? optionId === 'yes' : optionId,
});
