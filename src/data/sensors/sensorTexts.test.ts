/*
 * Checks names, the delay and article links for a few sensors. Links are built from the same site
 * constants as in the code, while their paths are written out, so a mistaken path shows.
 */
import { DEXCOM_HELP_URL, HELP_CENTER_URL } from '@/constants/environment';

import {
  getAboutSensorSupportArticleUrl,
  getConnectSensorToHealthConnectArticleUrl,
  getSensorSetupSupportArticleForDeviceHealthUrl,
} from './sensorArticles';
import { getDisplayableSensorAppName, getSensorHasDeviceHealthDelay } from './sensorTexts';

/**
 * `mobile` is the default, so a row names a connection only when it differs.
 */
const sensor = (manufacturer: string, model: string, connection = 'mobile') => ({
  manufacturer,
  model,
  connection,
});

// The first two rows share the maker and differ in connection, and only `mobile` is late. The
// third is `mobile` too, but not from Dexcom.
test.each([
  [sensor('dexcom', 'stelo'), 'Stelo by Dexcom', true],
  [sensor('dexcom', 'g7', 'dexcom_oauth'), 'Dexcom G7', false],
  [sensor('other', 'health_app'), 'glucose source', false],
  [null, null, false],
])('the app of %j is called %s', (config, name, isLate) => {
  expect(getDisplayableSensorAppName(config)).toBe(name);
  expect(getSensorHasDeviceHealthDelay(config)).toBe(isLate);
});

test('articles are found by the model, and there is none for a sensor without one', () => {
  const libre = sensor('abbott', 'freestyle_libre3', 'junction');
  expect(getAboutSensorSupportArticleUrl(libre)).toBe(`${HELP_CENTER_URL}/article/446-about-the-libre-3`);
  // The same Libre has an article about it, but none for its set-up.
  expect(getSensorSetupSupportArticleForDeviceHealthUrl(libre)).toBeNull();
  expect(getConnectSensorToHealthConnectArticleUrl(sensor('dexcom', 'g7'))).toBe(
    `${DEXCOM_HELP_URL}/en-NZ/how-do-i-navigate-to-health-connect`,
  );
  expect(getAboutSensorSupportArticleUrl(undefined)).toBeNull();
});
