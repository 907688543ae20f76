/*
 * Runs getSensorOptions and isChosen over a list that mixes makers, connections, a null and an
 * unfamiliar sensor. The first test reads the grouping, the order and what each option offers; the
 * second checks that exactly one option counts as chosen for a given current sensor.
 */
import type { SensorConfiguration } from '@/data/sensors/matchOnConfigs';

import { getIdForSensorConfig, getSensorOptions, isChosen } from './sensorOptions';

const config = (manufacturer: string, model: string, connection: string): SensorConfiguration => ({
  manufacturer,
  market: 'us',
  model,
  connection,
});
const G6 = config('dexcom', 'g6', 'dexcom_oauth');
const G7 = config('dexcom', 'g7', 'dexcom_oauth');
const G7_LAB = config('dexcom', 'g7', 'junction');
const STELO = config('dexcom', 'stelo', 'dexcom_oauth');
const STELO_PHONE = config('dexcom', 'stelo', 'mobile');
const LIBRE = config('abbott', 'freestyle_libre3', 'junction');
const HEALTH_APP = config('health_app', 'health_app', 'mobile');
const ALL = [LIBRE, null, G6, G7_LAB, G7, STELO, STELO_PHONE, config('acme', 'x1', 'junction')];

/**
 * Flattens each option to a list of ids: the shown configuration first, then whatever is offered.
 * An option with one choice that is also shown therefore appears as the same id twice.
 */
const read = (
  configs: Parameters<typeof getSensorOptions>[0],
  current: SensorConfiguration | null,
  isLibreEnabled: boolean,
  isHealthAppEnabled = false,
) =>
  getSensorOptions(configs, current, { isHealthAppEnabled, isLibreEnabled }).map(({ shown, offered }) =>
    [shown, ...offered].map(getIdForSensorConfig),
  );

test('each sensor is offered once, Dexcom first, the G7 only by its account', () => {
  const ids = (...configs: SensorConfiguration[]) => configs.map(getIdForSensorConfig);
  // The phone's Stelo comes before the account's because the sort by maker is reversed as a whole,
  // which also turns round the input order within Dexcom.
  expect(read(ALL, null, true)).toEqual([
    ids(STELO_PHONE, STELO_PHONE, STELO),
    ids(G7, G7),
    ids(G6, G6),
    ids(LIBRE, LIBRE),
  ]);
  expect(read(ALL, null, false)).toHaveLength(3);
  // The current Libre uses the junction connection, so the G7 option shows its junction
  // configuration too, yet still offers only the account.
  expect(read(ALL, LIBRE, true)[1]).toEqual(ids(G7_LAB, G7));
  const withStore = read([HEALTH_APP, ...ALL], null, true, true);
  // With the health store as an option of its own, other configurations with a mobile connection
  // drop out, and Stelo is left with its account.
  expect(withStore[0]).toEqual(ids(STELO, STELO));
  expect(withStore.at(-1)).toEqual(ids(HEALTH_APP, HEALTH_APP));
});

test('one option is chosen, also for a sensor whose readings come through the phone', () => {
  const chosen = (current: SensorConfiguration, isHealthAppEnabled: boolean) =>
    getSensorOptions([HEALTH_APP, ...ALL], current, { isHealthAppEnabled, isLibreEnabled: true })
      .filter(({ shown }) => isChosen(shown, current))
      .map(({ shown }) => shown);
  expect(chosen(STELO_PHONE, true)).toEqual([HEALTH_APP]);
  expect(chosen(STELO_PHONE, false)).toEqual([STELO_PHONE]);
  // This G6 connection is not in the list, so the match rests on maker and model.
  expect(chosen(config('dexcom', 'g6', 'junction'), true)).toEqual([G6]);
});
