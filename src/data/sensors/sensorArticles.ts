/*
 * Builds links to help articles from a site and a table of paths keyed by sensor model. `find`
 * binds one site to one table, and the three exported functions are the lookups that it returns.
 * No sensor, or a model without an entry, gives null, so callers must be ready to show no link.
 */
import { DEXCOM_HELP_URL, HELP_CENTER_URL } from '@/constants/environment';

import type { SensorConfiguration } from './matchOnConfigs';

type Sensor = Pick<SensorConfiguration, 'model'> | null | undefined;
/**
 * With `undefined` among the values, the compiler demands a check for models that have no article.
 */
type Articles = Readonly<Record<string, string | undefined>>;

const ABOUT: Articles = {
  g6: '/article/252-about-dexcom-g6',
  g7: '/article/414-about-the-dexcom-g7',
  stelo: '/article/492-about-the-dexcom-stelo',
  freestyle_libre2: '/article/253-about-the-freestyle-libre-cgm',
  freestyle_libre3: '/article/446-about-the-libre-3',
};
/**
 * Libre models have no entry here, so their lookup gives null.
 */
const SETUP: Articles = {
  g6: '/article/498-how-to-connect-dexcom-g6-to-tidera-for-sensors-obtained-elsewhere',
  g7: '/article/482-how-to-connect-dexcom-g7-to-tidera-for-sensors-obtained-elsewhere',
  stelo: '/article/494-how-to-connect-dexcom-stelo-to-tidera-for-sensors-obtained-elsewhere',
};
const HEALTH_CONNECT_OF_NEWER = '/en-NZ/how-do-i-navigate-to-health-connect';
const HEALTH_CONNECT: Articles = {
  g6: '/en-NZ/faqs/can-i-share-my-glucose-data-health-connect?cgid=6e0781fd-b50f-421c-a1d4-0cbf1f8f6e45',
  g7: HEALTH_CONNECT_OF_NEWER,
  stelo: HEALTH_CONNECT_OF_NEWER,
};

const find = (site: string, articles: Articles) => (sensor: Sensor) => {
  const path = sensor ? articles[sensor.model] : undefined;
  // The paths begin with a slash, so the site must not end with one.
  return path ? site + path : null;
};

export const getAboutSensorSupportArticleUrl = find(HELP_CENTER_URL, ABOUT);
/** How a sensor that the member got elsewhere reaches the app through the phone's health store. */
export const getSensorSetupSupportArticleForDeviceHealthUrl = find(HELP_CENTER_URL, SETUP);
/** How the maker's own app shares its readings with Health Connect. */
export const getConnectSensorToHealthConnectArticleUrl = find(DEXCOM_HELP_URL, HEALTH_CONNECT);
