/*
 * Fixes which check-in types the app asks for, and turns types and supplement subtypes into names
 * for display. Both name tables are partial, so a type without an entry falls back to its raw
 * value.
 */
import { CheckInSubType, CheckInType } from '@/data/gql/enums';

/** The kinds that the app can show. Every question about check-ins names them, in this order. */
export const SUPPORTED_CHECK_IN_TYPES: CheckInType[] = [
  CheckInType.Energy,
  CheckInType.Supplement,
  CheckInType.Water,
  CheckInType.Weight,
];

const TYPE_NAMES: Partial<Record<string, string>> = {
  [CheckInType.Energy]: 'Energy',
  [CheckInType.Supplement]: 'Supplement',
  [CheckInType.Water]: 'Water',
  [CheckInType.Weight]: 'Weight',
};
const SUPPLEMENT_NAMES: Partial<Record<string, string>> = {
  [CheckInSubType.PsylliumHusk]: 'Psyllium Husk',
  [CheckInSubType.Omega_3]: 'Omega-3',
  [CheckInSubType.Protein]: 'Protein',
  [CheckInSubType.Zadu]: 'Zadu',
  [CheckInSubType.Glp1Medication]: 'GLP-1 Medication',
};

export const getDisplayableCheckInTypeName = (type: CheckInType): string => TYPE_NAMES[type] ?? type;

/**
 * A missing subtype and one without a name both give null, so a caller has one case to handle.
 */
export const getSupplementDisplayName = (subType?: CheckInSubType | null): string | null =>
  (subType && SUPPLEMENT_NAMES[subType]) || null;
