/** The ways to add items to a meal, in display order. */
export const LOG_INPUT_MODES = [
  'aiDescribe',
  'imageDetect',
  'barcode',
  'search',
  'recent',
  'customFoods',
] as const;

export type LogInputMode = (typeof LOG_INPUT_MODES)[number];

export const isValidInputMode = (value: unknown): value is LogInputMode =>
  LOG_INPUT_MODES.some((mode) => mode === value);
