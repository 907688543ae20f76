/*
 * Decides which sensor a sample member wears and whether its readings come. A choice kept in the
 * member's diary wins; without one it is derived from the days with a sensor. Changes are merged
 * over that choice and written back to the diary.
 */
import type { World } from '../world';
import type { SampleMember } from './members';
import type { Sensor, SensorChoice } from './SensorChoice';

const sensor = (manufacturer: string, model: string, connection: string): Sensor => ({
  manufacturer,
  market: 'us',
  model,
  connection,
});
const DEXCOM_G7 = sensor('dexcom', 'g7', 'dexcom_oauth');

/** What every sample member may wear. */
export const SUPPORTED_SENSORS = [
  sensor('abbott', 'freestyle_libre3', 'junction'),
  sensor('dexcom', 'g6', 'dexcom_oauth'),
  sensor('dexcom', 'stelo', 'dexcom_oauth'),
  DEXCOM_G7,
  sensor('health_app', 'health_app', 'mobile'),
];

export const sensorOf = ({ id, daysWithSensor }: SampleMember, world: World): SensorChoice =>
  world.diary(id).sensor ??
  (daysWithSensor > 0 ? { sensor: DEXCOM_G7, linked: 'dexcom' } : { sensor: null, linked: null });

/** Whether the readings of the chosen sensor come. */
export const isLinked = ({ sensor: worn, linked }: SensorChoice): boolean =>
  worn !== null && (worn.connection === 'mobile' || worn.manufacturer === linked);

export function changeSensor(member: SampleMember, world: World, change: Partial<SensorChoice>): void {
  // Starting from the choice in force lets a change of linked alone keep the worn sensor, also
  // while the diary holds none.
  const next = { ...sensorOf(member, world), ...change };
  world.change(() => (world.diary(member.id).sensor = next));
}
