import { alert } from '../alert';
import { configuration } from '../configuration';
import { askedByMember } from './askedByMember';
import type * as phone from './healthConnect';
import type { HealthPermissionEntry } from './HealthConnectClient';
import { type Recorded, recordedHealthStore } from './recordedHealthStore';

// A browser has no health store. During development the stand-in plays a phone that was carried along.

const KEY = 'healthConnectPermissions';

export const EXERCISE_TYPES: typeof phone.EXERCISE_TYPES = { OTHER_WORKOUT: 0, RUNNING: 56, WALKING: 79 };

const granted = (): HealthPermissionEntry[] => JSON.parse(localStorage.getItem(KEY) ?? '[]');

async function readFromStandIn(type: string, from: number, to: number): Promise<Recorded[]> {
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  const query = new URLSearchParams({ from: String(from), to: String(to), zone: timeZone });
  const answer = await fetch(`${configuration.API_URL}/health-store/${type}?${query}`);
  if (!answer.ok) throw new Error(`The health store answered ${answer.status}`);
  return answer.json();
}

export const healthConnect: typeof phone.healthConnect = askedByMember({
  ...recordedHealthStore(readFromStandIn),
  initialize: async () => true,
  getGrantedPermissions: async () => granted(),
  requestPermission: (permissions) =>
    new Promise((resolve) => {
      const isKnown = permissions.every(({ recordType }) =>
        granted().some((permission) => permission.recordType === recordType),
      );
      if (isKnown) return resolve(granted());
      alert(
        'Allow Tidera to read your health data?',
        'Health Connect holds your steps, sleep and workouts.',
        [
          { text: "Don't allow", style: 'cancel', onPress: () => resolve(granted()) },
          {
            text: 'Allow all',
            onPress() {
              localStorage.setItem(KEY, JSON.stringify([...granted(), ...permissions]));
              resolve(granted());
            },
          },
        ],
      );
    }),
  openHealthConnectSettings: () =>
    alert('Health Connect', `Tidera can read ${granted().length} kinds of your health data.`, [
      { text: 'Remove access', style: 'destructive', onPress: () => localStorage.removeItem(KEY) },
      { text: 'Done' },
    ]),
});
