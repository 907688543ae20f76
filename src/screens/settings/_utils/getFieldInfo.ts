/*
 * Turns one answer into text by the runtime type of its value, after missing answers have been
 * dealt with.
 */
import { getHeightLabel } from '@/data/user/heights';
import { getOnboardingOptionsMap } from '@/data/user/personalizationOptions';
import type { PersonalizationParams } from '@/data/user/useGetPersonalizationData';

/** One answer as the member reads it. */
export function getFieldInfo(
  params: Partial<PersonalizationParams>,
  field: keyof PersonalizationParams,
): string {
  const names = getOnboardingOptionsMap();
  const value = params[field];
  if (!value) return field === 'sex' ? 'Prefer not to say' : 'N/A';
  // Has to come before the object check, since arrays are objects too. An empty list joins to ''
  // and so reads 'None'.
  if (Array.isArray(value)) return value.map((id) => names.get(id) ?? '').join(', ') || 'None';
  if (typeof value === 'object') {
    const isGiven =
      'targetWeight' in value && value.targetWeight && params.weightManagementGoal !== 'maintain';
    return isGiven ? `${value.targetWeight} ${value.targetWeightUnit}` : 'N/A';
  }
  if (typeof value === 'number') return getHeightLabel(value);
  // A string without a name in the map, such as a date, is shown unchanged.
  return names.get(value) ?? value;
}
