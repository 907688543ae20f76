import type { SensorConfiguration } from '@/data/sensors/matchOnConfigs';
import { sensorConfigIsSupported } from '@/data/sensors/sensorTexts';

/** The ways by which readings reach the backend without the phone. Its health store cannot be read yet. */
const READABLE_CONNECTIONS = ['dexcom_oauth', 'junction'];

export interface SensorOption {
  /** Stands for the option. */
  shown: SensorConfiguration;
  /** What the member can choose with it. */
  offered: SensorConfiguration[];
}

export const getIdForSensorConfig = ({ manufacturer, model, connection }: SensorConfiguration): string =>
  `${manufacturer}-${model}-${connection}`;

const isG7Account = ({ manufacturer, model, connection }: SensorConfiguration) =>
  manufacturer === 'dexcom' && model === 'g7' && connection === 'dexcom_oauth';

/** One option for each sensor that the member may wear, Dexcom's first. */
export function getSensorOptions(
  configurations: readonly (SensorConfiguration | null)[],
  current: SensorConfiguration | null,
  isLibreEnabled: boolean,
): SensorOption[] {
  const listed = configurations
    .filter((config): config is SensorConfiguration => config !== null && sensorConfigIsSupported(config))
    .filter(({ connection }) => READABLE_CONNECTIONS.includes(connection))
    .filter(({ manufacturer }) => isLibreEnabled || manufacturer !== 'abbott')
    .sort((one, other) => one.manufacturer.localeCompare(other.manufacturer))
    .reverse();
  const groups = new Map<string, SensorConfiguration[]>();
  for (const config of listed) groups.set(config.model, [...(groups.get(config.model) ?? []), config]);
  return [...groups.values()].flatMap((group) => {
    const account = group.find(isG7Account);
    const offered = account ? [account] : group;
    const shown = group.find(({ connection }) => connection === current?.connection) ?? offered[0];
    return shown ? [{ shown, offered }] : [];
  });
}
