import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { ConfiguredCheckIn } from '@/data/check-ins/ConfiguredCheckIn';
import { CheckInSubType } from '@/data/gql/enums';

export type CheckInQuestion = ConfiguredCheckIn['content'][number];
export type QuestionOption = NonNullable<NonNullable<CheckInQuestion['config']>['options']>[number];

// The check-in of the medication asks for the dose first, then for how the member feels.
export const getDoseQuestion = ({ content }: ConfiguredCheckIn): CheckInQuestion | undefined => content[0];
export const getSymptomQuestion = ({ content }: ConfiguredCheckIn): CheckInQuestion | undefined => content[1];
export const getOptions = (question?: CheckInQuestion): readonly QuestionOption[] =>
  question?.config?.options ?? [];

export const DOSE_TAKEN_VALUE = 1;
export const DOSE_HELD_VALUE = -1;
export const DOSE_NOT_STARTED_VALUE = -2;

const EXPLAINERS: Partial<Record<number, string>> = {
  [DOSE_HELD_VALUE]: "Paused on your clinician's guidance",
  [DOSE_NOT_STARTED_VALUE]: "You haven't started this medication yet",
};
export const getDoseOptionExplainer = (value: number): string | null => EXPLAINERS[value] ?? null;

export const getOptionLabel = (options: readonly QuestionOption[], value: number): string | null =>
  options.find((option) => option.value === value)?.label ?? null;

export const SIDE_EFFECT_NONE_VALUE = 0;
/** Lets the member write what it is. */
export const SIDE_EFFECT_OTHER_VALUE = 128;

const NOTHING = [SIDE_EFFECT_NONE_VALUE];

/** What is selected after a press. "Nothing" and a side effect exclude each other. */
export function toggleSideEffectSelection(selection: readonly number[], pressed: number): number[] {
  if (pressed === SIDE_EFFECT_NONE_VALUE) return NOTHING;
  const effects = selection.filter((value) => value !== SIDE_EFFECT_NONE_VALUE);
  const next = effects.includes(pressed)
    ? effects.filter((value) => value !== pressed)
    : [...effects, pressed];
  return next.length ? next : NOTHING;
}

/** Each side effect is one bit of the answer. */
export function encodeSideEffectBitmask(selection: readonly number[]): number {
  if (selection.includes(SIDE_EFFECT_NONE_VALUE)) return SIDE_EFFECT_NONE_VALUE;
  return [...new Set(selection)].reduce((sum, value) => sum + Math.max(0, value), 0);
}

export function decodeSideEffectBitmask(
  answer: number | null | undefined,
  options: readonly QuestionOption[],
): number[] {
  const chosen = options
    .map(({ value }) => value)
    .filter((value) => value > 0 && Math.floor((answer ?? 0) / value) % 2 === 1);
  return chosen.length ? chosen : NOTHING;
}

/** The symptoms of an answer by name; none when there was nothing to report. */
export const getSymptomLabels = (answer: number, options: readonly QuestionOption[]): string[] =>
  decodeSideEffectBitmask(answer, options).flatMap((value) =>
    value === SIDE_EFFECT_NONE_VALUE ? [] : getOptionLabel(options, value) || [],
  );

const DOSE_LABELS: Partial<Record<number, string>> = {
  [DOSE_HELD_VALUE]: 'GLP-1 dose on hold',
  [DOSE_NOT_STARTED_VALUE]: 'GLP-1 not started',
};

/** What a short line says of an answer about the medication. A dose that was taken goes by the medication's name. */
export function getGLP1AnswerLabel({
  answer,
  possibleAnswers,
  subType,
}: Pick<CheckInResponse, 'answer' | 'possibleAnswers' | 'subType'>): string | null {
  if (subType !== CheckInSubType.Glp1Medication) return null;
  if (!possibleAnswers.includes(SIDE_EFFECT_OTHER_VALUE)) return DOSE_LABELS[answer] ?? null;
  return answer === SIDE_EFFECT_NONE_VALUE ? 'No GLP-1 symptoms' : 'GLP-1 symptoms';
}
