import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';
import { unlessRefused } from '@/data/backend/unlessRefused';
import type { GetMeQuery } from '@/data/gql/graphql';
import { getMe, ME_QUERY_KEY } from '@/data/user/getMe';
import { inTurn } from '@/lib/inTurn';
import { createMemberStore } from '@/lib/memberStore';

import { SwitchSensor } from './graphql/SwitchSensor';
import { isSameSensor, matchOnConfigs, type SensorConfiguration } from './matchOnConfigs';

const TURN = 'sensor';
const LIBRE = { manufacturer: 'abbott', model: 'freestyle_libre3', connection: 'junction' };

/** What the member has chosen last, until the app knows what became of it. */
export const useSensorChoice = createMemberStore<{ chosen: SensorConfiguration | null }>(
  'sensorChoice',
  () => ({ chosen: null }),
);

/** What the app knows at the moment of a press, which a view may be about to draw. */
export const getKnownSensor = (): SensorConfiguration | null =>
  queryClient.getQueryData<GetMeQuery>(ME_QUERY_KEY)?.me.sensorConfig ?? null;

const fetchSensor = async () => (await getMe()).me.sensorConfig ?? null;

async function send({ manufacturer, model, connection }: typeof LIBRE): Promise<boolean> {
  const variables = { input: { manufacturer, model, connection } };
  const reply = await unlessRefused(cacheClient.mutate({ mutation: SwitchSensor, variables }));
  return reply.switchSensor === true;
}

/** Whether the member has the sensor now. One that they no longer want when its turn comes is not asked for. */
export const switchSensor = (sensor: SensorConfiguration): Promise<boolean> =>
  inTurn(TURN, async () => {
    if (useSensorChoice.getState().chosen !== sensor) return false;
    try {
      return await send(sensor);
    } catch (error) {
      // Only the answer may have been lost.
      if (isSameSensor(await fetchSensor(), sensor)) return true;
      throw error;
    }
  });

/** For a Libre account from which the backend no longer collects. Never takes the place of another choice. */
export const selectLibreAgain = (): Promise<void> =>
  inTurn(TURN, async () => {
    const { manufacturer, connection } = LIBRE;
    if (matchOnConfigs(await fetchSensor(), { manufacturer, connection })) await send(LIBRE);
  });
