import { createMemberStore } from '@/lib/memberStore';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import {
  type CheckInConfigEntry,
  createConfigEntries,
  type DefaultCheckInConfiguration,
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
}

/** The member's choice of check-ins while it is being changed. It reaches the backend when they save it. */
export const useCheckInConfigStore = createMemberStore<CheckInConfigState>('checkInConfig', () => ({
  isInitialized: false,
  isDirty: false,
  isSaving: false,
  configs: [],
}));

const setConfigs = (
  getConfigs: (configs: readonly CheckInConfigEntry[]) => CheckInConfigEntry[],
  others?: Partial<CheckInConfigState>,
): void =>
  useCheckInConfigStore.setState((state) => {
    const configs = getConfigs(state.configs);
    return { ...others, configs, isDirty: configs.some(({ change }) => change) };
  });

/** Takes over what the backend has. What the member has changed stays as they want it. */
export const setCheckInData = (
  ofProgram: readonly DefaultCheckInConfiguration[],
  defaults: readonly DefaultCheckInConfiguration[],
  ofMember: readonly UserCheckInConfiguration[],
): void =>
  setConfigs(
    (configs) =>
      createConfigEntries(ofProgram, defaults, ofMember).map((entry) => {
        const { change, enabled, schedules } = configs.find(({ id }) => id === entry.id) ?? entry;
        return change ? { ...entry, change, enabled, schedules } : entry;
      }),
    { isInitialized: true },
  );

const edit = (id: string, getChanges: (entry: CheckInConfigEntry) => Partial<CheckInConfigEntry>): void =>
  setConfigs((configs) =>
    configs.map((entry) => (entry.id === id ? { ...entry, ...getChanges(entry), change: 'unsaved' } : entry)),
  );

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

const mark = (
  from: CheckInConfigEntry['change'],
  to: CheckInConfigEntry['change'],
  others?: Partial<CheckInConfigState>,
): void =>
  setConfigs(
    (configs) => configs.map((entry) => (entry.change === from ? { ...entry, change: to } : entry)),
    others,
  );

/** Gives the entries to save. What is changed from now on is not among them, and stays unsaved. */
export function beginSaving(): CheckInConfigEntry[] {
  mark('unsaved', 'saving', { isSaving: true });
  return useCheckInConfigStore.getState().configs.filter(({ change }) => change);
}

export const endSaving = (isSaved: boolean): void =>
  mark('saving', isSaved ? undefined : 'unsaved', { isSaving: false });

/** Whether the member would lose something that is not even on its way. */
export const hasUnsavedCheckIns = (): boolean =>
  useCheckInConfigStore.getState().configs.some(({ change }) => change === 'unsaved');

/** The changes are given up: what the backend has takes their place. */
export const discardChanges = (): void => mark('unsaved', undefined);

export const useCheckInConfig = (id: string): CheckInConfigEntry | undefined =>
  useCheckInConfigStore(({ configs }) => configs.find((entry) => entry.id === id));
