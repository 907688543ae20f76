import type { SetCheckInConfigurationInput } from '@/data/gql/graphql';
import { createMemberStore } from '@/lib/memberStore';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import {
  type CheckInConfigEntry,
  createConfigEntries,
  type DefaultCheckInConfiguration,
  toConfigurationInput,
  type UserCheckInConfiguration,
} from './CheckInConfigEntry';
import type { CheckInTime } from './checkInSchedules';
import { withDayOfWeek, withNotification, withTimeOfDay } from './scheduleChanges';

interface CheckInConfigState {
  isInitialized: boolean;
  /** The entries hold changes that the backend does not have. */
  isDirty: boolean;
  isSaving: boolean;
  configs: readonly CheckInConfigEntry[];
  /** What the member has of check-ins that are no longer on offer. A save must not take it away. */
  others: readonly UserCheckInConfiguration[];
}

/** The member's choice of check-ins while it is being changed. It reaches the backend when they save it. */
export const useCheckInConfigStore = createMemberStore<CheckInConfigState>('checkInConfig', () => ({
  isInitialized: false,
  isDirty: false,
  isSaving: false,
  configs: [],
  others: [],
}));

export function setCheckInData(
  ofProgram: readonly DefaultCheckInConfiguration[],
  defaults: readonly DefaultCheckInConfiguration[],
  ofMember: readonly UserCheckInConfiguration[],
): void {
  const configs = createConfigEntries(ofProgram, defaults, ofMember);
  const isOffered = ({ checkIn }: UserCheckInConfiguration) => configs.some(({ id }) => id === checkIn.id);
  const others = ofMember.filter((configuration) => !isOffered(configuration));
  useCheckInConfigStore.setState({ isInitialized: true, isDirty: false, configs, others });
}

const edit = (id: string, getChanges: (entry: CheckInConfigEntry) => Partial<CheckInConfigEntry>): void =>
  useCheckInConfigStore.setState(({ configs }) => ({
    isDirty: true,
    configs: configs.map((entry) => (entry.id === id ? { ...entry, ...getChanges(entry) } : entry)),
  }));

/** A check-in that is switched on begins as it is by default. */
export function toggleCheckInEnabled({ category, enabled, id, name, type }: CheckInConfigEntry): void {
  posthogCapture(`Check In Config - Check In Toggled ${enabled ? 'Off' : 'On'}`, {
    checkInId: id,
    checkInType: type,
    checkInCategory: category,
    enabled: !enabled,
    checkInName: name,
  });
  edit(id, ({ defaultSchedules }) => ({ enabled: !enabled, schedules: defaultSchedules }));
}

export function setCheckInTimeOfDay({ id, type }: CheckInConfigEntry, newTime: CheckInTime): void {
  posthogCapture('Check In Config - Schedule Changed', { checkInId: id, newTime, checkInType: type });
  edit(id, ({ schedules }) => ({ schedules: withTimeOfDay(schedules, newTime) }));
}

export function setCheckInDayOfWeek({ id, type }: CheckInConfigEntry, newDayOfWeek: number): void {
  const facts = { checkInId: id, newDayOfWeek, isDaily: newDayOfWeek === 0, checkInType: type };
  posthogCapture('Check In Config - Frequency Changed', facts);
  edit(id, ({ schedules }) => ({ schedules: withDayOfWeek(schedules, newDayOfWeek) }));
}

export function setCheckInNotification(
  { id, type }: CheckInConfigEntry,
  trigger: string,
  enabled: boolean,
): void {
  const facts = { checkInId: id, notificationType: trigger, enabled, checkInType: type };
  posthogCapture(`Check In Config - Notification Toggled - ${enabled ? 'On' : 'Off'}`, facts);
  edit(id, ({ defaultSchedules, schedules }) => ({
    schedules: withNotification(schedules, defaultSchedules, trigger, enabled),
  }));
}

/** The backend switches off whatever is not in it. */
export function exportForAPI(): SetCheckInConfigurationInput[] {
  const { configs, others } = useCheckInConfigStore.getState();
  return [
    ...configs
      .filter(({ enabled, schedules }) => enabled && schedules.length)
      .map(({ id, schedules }) => toConfigurationInput(id, schedules)),
    ...others.map(({ checkIn, schedules }) => toConfigurationInput(checkIn.id, schedules)),
  ];
}

/** The changes are saved, or given up: what comes from the backend next takes the place of all entries. */
export const markClean = (): void => useCheckInConfigStore.setState({ isDirty: false });

export const useCheckInConfig = (id: string): CheckInConfigEntry | undefined =>
  useCheckInConfigStore(({ configs }) => configs.find((entry) => entry.id === id));
