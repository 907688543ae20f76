import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';

import { SwitchSensor } from './graphql/SwitchSensor';
import type { SensorConfiguration } from './matchOnConfigs';

/** The same choice for the member, whatever the market. */
export const isSameSensor = (one: SensorConfiguration | null, other: SensorConfiguration | null): boolean =>
  one?.manufacturer === other?.manufacturer &&
  one?.model === other?.model &&
  one?.connection === other?.connection;

/** Whether the backend has taken the member's choice. */
export async function switchSensor({
  manufacturer,
  model,
  connection,
}: SensorConfiguration): Promise<boolean> {
  const variables = { input: { manufacturer, model, connection } };
  const { switchSensor: isSwitched } = await unlessRefused(
    cacheClient.mutate({ mutation: SwitchSensor, variables }),
  );
  return isSwitched === true;
}
