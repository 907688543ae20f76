import { isSameSensor, type SensorConfiguration } from '@/data/sensors/matchOnConfigs';
import { isHealthAppSensorConfig, sensorConfigIsSupported } from '@/data/sensors/sensorTexts';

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

/** Whether the option that shows a configuration is the chosen one. Its connection may be another. */
export function isChosen(shown: SensorConfiguration, chosen: SensorConfiguration | null): boolean {
  if (isSameSensor(shown, chosen)) return true;
  const isFromPhone = chosen?.connection === 'mobile';
  if (isHealthAppSensorConfig(shown)) return isFromPhone;
  return !isFromPhone && shown.model === chosen?.model && shown.manufacturer === chosen.manufacturer;
}

/** The phone's health store is one option, whichever sensor fills it. */
function leaveOutDoubles(configurations: SensorConfiguration[], isHealthAppEnabled: boolean) {
  if (!isHealthAppEnabled) return configurations.filter((config) => !isHealthAppSensorConfig(config));
  if (!configurations.some(isHealthAppSensorConfig)) return configurations;
  return configurations.filter((config) => isHealthAppSensorConfig(config) || config.connection !== 'mobile');
}

/** One option for each sensor that the member may wear, Dexcom's first and the phone's health store last. */
export function getSensorOptions(
  configurations: readonly (SensorConfiguration | null)[],
  current: SensorConfiguration | null,
  { isHealthAppEnabled, isLibreEnabled }: { isHealthAppEnabled: boolean; isLibreEnabled: boolean },
): SensorOption[] {
  const supported = configurations
    .filter((config): config is SensorConfiguration => config !== null && sensorConfigIsSupported(config))
    .filter(({ manufacturer }) => isLibreEnabled || manufacturer !== 'abbott');
  const listed = leaveOutDoubles(supported, isHealthAppEnabled)
    .toSorted((one, other) => one.manufacturer.localeCompare(other.manufacturer))
    .toReversed()
    .toSorted((one, other) => Number(isHealthAppSensorConfig(one)) - Number(isHealthAppSensorConfig(other)));
  const groups = new Map<string, SensorConfiguration[]>();
  for (const config of listed) groups.set(config.model, [...(groups.get(config.model) ?? []), config]);
  return [...groups.values()].flatMap((group) => {
    const account = group.find(isG7Account);
    const offered = account ? [account] : group;
    const shown = group.find(({ connection }) => connection === current?.connection) ?? offered[0];
    return shown ? [{ shown, offered }] : [];
  });
}
