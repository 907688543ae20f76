import type { Me } from '@/data/user/getMe';

/** Which sensor a member wears, and by which road its readings come. */
export type SensorConfiguration = NonNullable<Me['sensorConfig']>;
export type SensorPattern = Partial<SensorConfiguration>;

/** Whether the configuration has all that the pattern names. */
export function matchOnConfigs(
  configuration: SensorConfiguration | null | undefined,
  pattern: SensorPattern | null,
): boolean {
  if (configuration === pattern) return true;
  if (!configuration || !pattern) return false;
  const fields = Object.keys(pattern) as (keyof SensorPattern)[];
  return fields.every((field) => configuration[field] === pattern[field]);
}

/** The same choice for the member, whatever the market. */
export const isSameSensor = (one: SensorConfiguration | null, other: SensorConfiguration | null): boolean =>
  one?.manufacturer === other?.manufacturer &&
  one?.model === other?.model &&
  one?.connection === other?.connection;
