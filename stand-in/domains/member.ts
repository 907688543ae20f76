import type { SampleMember } from '../sample/members';
import type { Resolvers } from '../types';

const DEXCOM_G7 = { manufacturer: 'dexcom', market: 'us', model: 'g7', connection: 'dexcom_oauth' };

const FINISHED_ONBOARDING = {
  hybrid_user_onboarding: { complete: true },
  user_completed_onboarding_intro: { value: true },
};
const DEMOGRAPHICS = {
  dob: '1984-05-17',
  sex: 'female',
  metabolicKnowledge: 'some',
  primaryInterest: 'energy',
  secondaryInterests: ['sleep'],
  weightManagementGoal: 'maintain',
  medicalConditions: [],
  goalObstacles: [],
  activityLevel: 'moderate',
};

const startOf = ({ daysWithSensor }: SampleMember, now: () => number) => now() - daysWithSensor * 86_400_000;

export const member: Resolvers = {
  Query: {
    getMobileAppVersions: () => ({ minAppVersionForBeta: '1.0.0', minAppVersionForProd: '1.0.0' }),
    vanityMetrics: (_, _input, { member, now }) => ({
      joinDate: startOf(member, now),
      logCount: member.daysWithSensor * 4,
    }),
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
      demographics: daysWithSensor > 0 ? DEMOGRAPHICS : null,
    }),
  },
  Mutation: {
    setUserValue(_, { input: { key, value } }, { member: { id }, world }) {
      world.change(({ userValues }) => (userValues[id] = { ...userValues[id], [key]: value }));
      return value;
    },
    trackMarketingEvent: () => true,
  },
  Me: {
    userValues: (me, { keys }, { member: { id, daysWithSensor }, world }) => {
      const stored: Record<string, unknown> = {
        ...(daysWithSensor > 0 && FINISHED_ONBOARDING),
        ...world.written.userValues[id],
      };
      return Object.fromEntries(keys.flatMap((key) => (key in stored ? [[key, stored[key]]] : [])));
    },
  },
};
