import type { Macros } from './Macros';

type Amount = number | null | undefined;

/** The same nutrients with other amounts. */
export const mapMacros = (macros: Macros, change: (amount: Amount) => Amount): Macros =>
  Object.fromEntries(Object.entries(macros).map(([macro, amount]) => [macro, change(amount)]));
