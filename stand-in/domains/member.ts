import type { Resolvers } from '../types';

const DEXCOM_G7 = { manufacturer: 'dexcom', market: 'us', model: 'g7', connection: 'dexcom_oauth' };

export const member: Resolvers = {
  Query: {
    me: (_, _input, { member: { id, email, firstName, lastName, zone, daysWithSensor }, now }) => ({
      id,
      firstName,
      lastName,
      email,
      startedAt: new Date(now() - daysWithSensor * 86_400_000).toISOString(),
      stripeLocale: zone === 'Europe/London' ? 'gb' : 'us',
      eligibleForMetabolicPanel: daysWithSensor > 0,
      userValues: {},
      showDexcomSetupPrompt: false,
      analyticsId: id,
      sensorConfig: daysWithSensor > 0 ? DEXCOM_G7 : null,
      allSupportedSensorConfigs: daysWithSensor > 0 ? [DEXCOM_G7] : [],
      hasEverSelectedG7: daysWithSensor > 0,
      hasAccessToDietitians: false,
      hasReviewedClinicianNotesAvailable: false,
    }),
  },
  Me: {
    userValues: (me, { keys }, { member: { id }, world }) => {
      const stored = world.written.userValues[id] ?? {};
      return Object.fromEntries(keys.flatMap((key) => (key in stored ? [[key, stored[key]]] : [])));
    },
  },
};
