/*
 * Maps cycle phase names from outside to four known phases and their labels.
 */
import { capitalise } from '@/lib/stringUtils';

const PHASES = { menstrual: 'Menstrual', follicular: 'Follicular', ovulation: 'Ovulation', luteal: 'Luteal' };

export type ReproductivePhase = keyof typeof PHASES;

/**
 * Looks at own keys only, so a name such as constructor is no phase.
 */
const isPhase = (name: string): name is ReproductivePhase => Object.hasOwn(PHASES, name);

/** The phases by the names under which the phone's health stores know them. */
export function normalizeReproductivePhaseName(name?: string | null): ReproductivePhase | undefined {
  const text = name?.trim().toLowerCase() ?? '';
  if (text === 'ovulatory') return 'ovulation';
  return isPhase(text) ? text : undefined;
}

/**
 * An unknown name is shown as it came, capitalised; a blank or missing one reads Cycle.
 */
export function getReproductivePhaseLabel(name?: string | null): string {
  const phase = normalizeReproductivePhaseName(name);
  if (phase) return PHASES[phase];
  const text = name?.trim();
  return text ? capitalise(text) : 'Cycle';
}
