/*
 * Turns a sensor configuration into the words that a member reads. The longer texts build on
 * `getDisplayableSensorModel`, after Stelo and the health app have been set apart. Several
 * functions make these two exceptions for themselves, so another special model has to be
 * considered in each. A missing sensor gives null, false or a general word, except in
 * `sensorConfigIsSupported`, which needs one.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { capitalizeWords } from '@/lib/stringUtils';

import type { SensorConfiguration } from './matchOnConfigs';

/**
 * The market is left out, as no text here depends on it.
 */
type Sensor = Pick<SensorConfiguration, 'manufacturer' | 'model' | 'connection'> | null | undefined;

export const CONNECT_DEXCOM_SENSOR_BUTTON_TITLE = 'Connect Dexcom account';
export const CONNECT_LIBRE_SENSOR_BUTTON_TITLE = 'Connect now';

const MODELS: Record<string, string | undefined> = {
  g6: 'G6',
  g7: 'G7',
  stelo: 'Stelo',
  health_app: DevicePlatform.getDeviceHealthAppName(),
  freestyle_libre2: 'FreeStyle Libre',
  freestyle_libre3: 'FreeStyle Libre (2 or 3)',
};

/** How long a new sensor needs before its first reading. */
const WARM_UP: Record<string, string | undefined> = {
  g6: '2 hours',
  g7: '30 minutes',
  stelo: '15 minutes',
  freestyle_libre2: '60 minutes',
  freestyle_libre3: '60 minutes',
};

/** A source of glucose that is no sensor of its own. */
export const isHealthAppSensorConfig = (sensor: Sensor): boolean => sensor?.model === 'health_app';

/**
 * Being a key of `MODELS` is the whole test, so a name added there also makes its model supported.
 */
export const sensorConfigIsSupported = ({ model }: NonNullable<Sensor>): boolean => model in MODELS;

/** "Dexcom G7", "Abbott FreeStyle Libre (2 or 3)". */
export function getDisplayableSensorModel(sensor: Sensor, { steloAllTitleCase = false } = {}): string | null {
  if (!sensor) return null;
  const { manufacturer, model } = sensor;
  // Stelo leaves before the maker is put in front, so its name never begins with "Dexcom".
  if (model === 'stelo') return steloAllTitleCase ? 'Stelo Glucose Biosensor' : 'stelo glucose biosensor';
  // An unknown model is still named, by its own capitalized key.
  const name = MODELS[model] ?? capitalizeWords(model);
  return isHealthAppSensorConfig(sensor) ? name : `${capitalizeWords(manufacturer)} ${name}`;
}

/**
 * A missing sensor is called "sensor".
 */
export function getDisplayableGenericSensorWording(sensor: Sensor): string {
  if (sensor?.model === 'stelo') return 'biosensor';
  return isHealthAppSensorConfig(sensor) ? 'source' : 'sensor';
}

/** What the member opens beside Tidera to see the sensor's own readings. */
export function getDisplayableSensorAppName(sensor: Sensor): string | null {
  // Has to come before the fallback, which would give "stelo glucose biosensor".
  if (sensor?.model === 'stelo') return 'Stelo by Dexcom';
  return isHealthAppSensorConfig(sensor) ? 'glucose source' : getDisplayableSensorModel(sensor);
}

/** "Dexcom G7 sensor", "Stelo biosensor". */
export function getDisplayableSensorModelAndSensorWording(sensor: Sensor): string | null {
  // The health app keeps its bare name, without "source" after it, and no sensor gives null.
  if (!sensor || isHealthAppSensorConfig(sensor)) return getDisplayableSensorModel(sensor);
  if (sensor.model === 'stelo') return 'Stelo biosensor';
  return `${getDisplayableSensorModel(sensor)} ${getDisplayableGenericSensorWording(sensor)}`;
}

/**
 * A model without an entry, such as `health_app`, gives null.
 */
export const getDisplayableSensorWarmUpPeriod = (sensor: Sensor): string | null =>
  (sensor && WARM_UP[sensor.model]) ?? null;

/** Dexcom's app hands its readings to the phone's health store late. */
export const getSensorHasDeviceHealthDelay = (sensor: Sensor): boolean =>
  sensor?.manufacturer === 'dexcom' && sensor.connection === 'mobile';

export function getSensorConnectButtonTitle(sensor: Sensor): string {
  if (sensor?.manufacturer === 'dexcom') return CONNECT_DEXCOM_SENSOR_BUTTON_TITLE;
  // Other makers and a missing sensor get the plain "Connect".
  return sensor?.manufacturer === 'abbott' ? CONNECT_LIBRE_SENSOR_BUTTON_TITLE : 'Connect';
}
