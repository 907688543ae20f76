import { cacheClient } from '@/data/backend/cacheClient';
import { unlessRefused } from '@/data/backend/unlessRefused';

import { SwitchSensor } from './graphql/SwitchSensor';
import type { SensorConfiguration } from './matchOnConfigs';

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
