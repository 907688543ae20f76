/** The unit word of weights that are entered in the app. */
export const DEFAULT_WEIGHT_UNIT = 'lb';

/** Assumed where no weight is known. */
export const WEIGHT_DEFAULT_LBS = 170;

/** On the wheels for a weight that the member has never given. */
export const EMPTY_WEIGHT_LBS = 150;

/** A weight can be entered in several places. They are sent one after another. */
export const WEIGHT_TURN = 'weight';

export const WEIGHT_STALE_AFTER_DAYS = 30;

/** The whole pounds that a wheel offers, "70" to "599". */
export const WEIGHT_OPTIONS: readonly string[] = Array.from({ length: 530 }, (_, index) =>
  String(70 + index),
);
