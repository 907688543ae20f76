/*
 * Lets a test steer the health store through one mutable object. Its fields are read anew at each
 * call, so a test can change them midway, and nothing here sets them back. Reads go through
 * recordedHealthStore, while installation and permissions are answered here.
 */
import type * as phone from '../src/platform/health-store/healthConnect';
import type {
  HealthPermissionEntry,
  RecordType,
  TotalsType,
} from '../src/platform/health-store/HealthConnectClient';
import { type Recorded, recordedHealthStore } from '../src/platform/health-store/recordedHealthStore';

/** Plays the phone's health store in tests. */
export const healthStoreOfTest = {
  isInstalled: true,
  granted: [] as HealthPermissionEntry[],
  /** What the member answers when asked. */
  willGrant: true,
  records: {} as Partial<Record<RecordType | TotalsType, Recorded[]>>,
  /** Goes before each read; may take its time or fail. */
  onRead: (_type: string, _from: number, _to: number): unknown => undefined,
};

export const EXERCISE_TYPES: typeof phone.EXERCISE_TYPES = { RUNNING: 56, ROCK_CLIMBING: 51 };

export const healthConnect: typeof phone.healthConnect = {
  ...recordedHealthStore(async (type, from, to) => {
    // Awaited before the records are looked up: a hook that rejects fails the read, and records it
    // puts in place still count.
    await healthStoreOfTest.onRead(type, from, to);
    return healthStoreOfTest.records[type] ?? [];
  }),
  initialize: async () => healthStoreOfTest.isInstalled,
  async requestPermission(permissions) {
    if (!healthStoreOfTest.isInstalled) throw new Error('Service not available');
    // A grant replaces the earlier permissions instead of adding to them; a refusal leaves them,
    // and they are what is returned.
    if (healthStoreOfTest.willGrant) healthStoreOfTest.granted = permissions;
    return healthStoreOfTest.granted;
  },
  getGrantedPermissions: async () => healthStoreOfTest.granted,
  openHealthConnectSettings: () => {},
};
