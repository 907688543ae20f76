/*
 * Merges the check-ins on offer with the member's own configurations into entries for display and
 * editing, and turns edited entries back into input for the backend. createConfigEntries goes one
 * way: the defaults set which entries exist, and the member's configurations set which are on and
 * when. layChangesOver goes the other way and lays the changed entries over the present
 * configurations. An entry that is off is expressed by leaving it out of the result.
 */
import { type CheckInCategory, CheckInSubType, CheckInType } from '@/data/gql/enums';
import type {
  DefaultCheckInConfigurationFragmentFragment,
  SetCheckInConfigurationInput,
  UserCheckInConfigurationFragmentFragment,
} from '@/data/gql/graphql';

import type { CheckInSchedule } from './checkInSchedules';

/** A check-in that the member can have, and how they have it. */
export interface CheckInConfigEntry {
  id: string;
  name: string;
  category: CheckInCategory;
  description: string | null;
  /**
   * True when the member has a configuration of their own for this check-in.
   */
  enabled: boolean;
  /**
   * Energy when the backend gives no type.
   */
  type: CheckInType;
  subType: CheckInSubType | null;
  /** The member's program recommends it. */
  isPartOfProgram: boolean;
  /** The member's own; those of a check-in that is off are the default ones. */
  schedules: CheckInSchedule[];
  defaultSchedules: CheckInSchedule[];
  /** The member has changed it, and the backend does not have that yet. */
  change?: 'unsaved' | 'saving';
}

export type DefaultCheckInConfiguration = DefaultCheckInConfigurationFragmentFragment;
export type UserCheckInConfiguration = UserCheckInConfigurationFragmentFragment;
type CheckIn = DefaultCheckInConfiguration['checkIn'];

/**
 * Names as they appear within a sentence. A subtype that is not listed gets the general supplement
 * text.
 */
const SUPPLEMENTS: Partial<Record<string, string>> = {
  [CheckInSubType.PsylliumHusk]: 'psyllium husk',
  [CheckInSubType.Omega_3]: 'omega-3',
  [CheckInSubType.Protein]: 'protein',
  [CheckInSubType.Zadu]: 'Zadu',
};

/**
 * Picks the text by type first and looks at the subtype just for supplements: Omega_3 gives "Be
 * reminded to take your omega-3 supplement each day". GLP-1 medication has its own sentence and
 * must be tested before the lookup. A type without a text gives null.
 */
function describe({ subType, type }: CheckIn): string | null {
  if (type === CheckInType.Energy) return 'Rate your energy levels throughout the day';
  if (type === CheckInType.Weight) return 'Be reminded to weigh yourself';
  if (type === CheckInType.Water) return 'Be reminded to drink water each day';
  if (type !== CheckInType.Supplement) return null;
  if (subType === CheckInSubType.Glp1Medication) return 'Be reminded to check in on your GLP-1 medication';
  const name = subType && SUPPLEMENTS[subType];
  return name
    ? `Be reminded to take your ${name} supplement each day`
    : 'Be reminded to take this supplement each day';
}

/** One entry for each check-in on offer, by name. */
export function createConfigEntries(
  ofProgram: readonly DefaultCheckInConfiguration[],
  defaults: readonly DefaultCheckInConfiguration[],
  ofMember: readonly UserCheckInConfiguration[],
): CheckInConfigEntry[] {
  const programIds = new Set(ofProgram.map(({ checkIn }) => checkIn.id));
  // Entries come from the defaults alone, so a member's configuration for a check-in that is not
  // among them yields no entry.
  return defaults
    .map(({ checkIn, schedules: defaultSchedules }): CheckInConfigEntry => {
      // Should the member have several configurations for one check-in, the last one counts.
      const own = ofMember.findLast((configuration) => configuration.checkIn.id === checkIn.id);
      return {
        id: checkIn.id,
        name: checkIn.title,
        category: checkIn.category,
        description: describe(checkIn),
        enabled: !!own,
        type: checkIn.type ?? CheckInType.Energy,
        subType: checkIn.subType,
        isPartOfProgram: programIds.has(checkIn.id),
        schedules: own?.schedules ?? defaultSchedules,
        defaultSchedules,
      };
    })
    .toSorted((one, other) => one.name.localeCompare(other.name));
}

/**
 * The little that a stored configuration and a changed entry have in common, so that both can be
 * converted by the same function.
 */
interface Configured {
  checkIn: Pick<CheckIn, 'id'>;
  schedules: readonly CheckInSchedule[];
}

/**
 * Copies just the fields that the input takes. A schedule without a day of the week is sent with
 * 0.
 */
export const toConfigurationInput = ({ checkIn, schedules }: Configured): SetCheckInConfigurationInput => ({
  checkInId: checkIn.id,
  scheduleUpdates: schedules.map(({ trigger, activeAt, notificationEnabled, dayOfWeek }) => ({
    trigger,
    activeAt,
    notificationEnabled,
    dayOfWeek: dayOfWeek ?? 0,
  })),
});

/** All check-ins that the member has once the changed ones are as they want them. */
export function layChangesOver(
  present: readonly Configured[],
  changed: readonly CheckInConfigEntry[],
): SetCheckInConfigurationInput[] {
  // A changed check-in loses its present configuration even when it was switched off; otherwise
  // the old one would be sent along and stay.
  const isUnchanged = ({ checkIn }: Configured) => !changed.some(({ id }) => id === checkIn.id);
  // With A and B present, B switched off and C switched on with one schedule, the result is A and
  // C. An entry that is on but has no schedules is left out as well.
  return [
    ...present.filter(isUnchanged),
    ...changed
      .filter(({ enabled, schedules }) => enabled && schedules.length)
      .map(({ id, schedules }) => ({ checkIn: { id }, schedules })),
  ].map(toConfigurationInput);
}
