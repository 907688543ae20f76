/*
 * Serves the account of the member who asks: profile, health answers, height, user values and
 * upload addresses. The answers draw on two layers, namely sample values for members with
 * daysWithSensor above zero and whatever has been written to the world. Writes go through
 * world.change into the member's diary or into userValues under the member's id. The readers look
 * in those same places, so a change shows in the next answer.
 */
import { randomUUID } from 'node:crypto';

import { dayOf } from '../sample/calendar';
import type { SampleMember } from '../sample/members';
import { isLinked, sensorOf, SUPPORTED_SENSORS } from '../sample/sensors';
import { signatureFor } from '../signatureFor';
import type { Demographics, HealthHistoryGoalsProfile, Resolvers } from '../types';
import type { World } from '../world';

const FINISHED_ONBOARDING = {
  hybrid_user_onboarding: { complete: true },
  user_completed_onboarding_intro: { value: true },
  stability_score_onboarding_display: { stability_score_onboarding_seen: true },
};
/**
 * Only a base: a stored answer replaces its field whole, so a stored list is not merged with the
 * one here.
 */
const DEMOGRAPHICS: Demographics = {
  dob: '1984-05-17',
  sex: 'female',
  metabolicKnowledge: 'some',
  primaryInterest: 'improveEnergy',
  secondaryInterests: ['longevity', 'optimizePerformance'],
  weightManagementGoal: 'lose',
  medicalConditions: [],
  goalObstacles: ['busy_work_schedule'],
  activityLevel: 'moderately_active',
  goalValues: { targetWeight: 155, targetWeightUnit: 'LB' },
};

function demographicsOf({ id, daysWithSensor }: SampleMember, world: World): Demographics | null {
  const { demographics } = world.diary(id);
  // Spreading false adds nothing, so a member without sensor days starts from an empty object.
  // Stored answers come last and win field by field. If neither layer has a field, the answer is
  // null and not an empty object.
  const known = { ...(daysWithSensor > 0 && DEMOGRAPHICS), ...demographics };
  return Object.keys(known).length ? known : null;
}

const HEALTH_PROFILE: HealthHistoryGoalsProfile = {
  healthGoals: ['energy', 'blood-sugar'],
  medicalConditions: ['prediabetes'],
  medications: [],
  supplements: ['vitamin D', 'magnesium'],
  sleepHours: '7-8',
  stressLevel: '4-6',
  exerciseDays: '3-4',
  alcoholConsumption: '1-2',
  tobaccoUse: false,
  dietApproach: ['mediterranean'],
  foodAllergies: [],
};

/**
 * A stored profile replaces the sample as a whole, with no merge here. That is why
 * updateHealthHistoryGoalsProfile has to store a complete profile.
 */
const healthProfileOf = ({ id, daysWithSensor }: SampleMember, world: World) =>
  world.diary(id).healthProfile ?? (daysWithSensor > 0 ? HEALTH_PROFILE : null);

const referralCodeOf = (firstName: string) => {
  const code = `${firstName.toUpperCase()}25`;
  return { code, url: `https://tidera.test/invite/${code}` };
};

/** The same at each reading, so that an equal answer looks equal. */
const startOf = ({ daysWithSensor }: SampleMember, { written }: World) =>
  written.begun - daysWithSensor * 86_400_000;

export const member: Resolvers = {
  Query: {
    generateHelpScoutSignature: (_, _input, { member: { email } }) => signatureFor(email),
    getMobileAppVersions: () => ({ minAppVersionForBeta: '1.0.0', minAppVersionForProd: '1.0.0' }),
    getHeight(_, _input, { member, world }) {
      const sample = member.daysWithSensor > 0 ? { time: world.written.begun, value: 66 } : undefined;
      const written = world.diary(member.id).height;
      // The later height wins, and at equal times the written one. Without a sample the written
      // height stands whatever its time, and without a written one the sample does.
      const height = written && sample && written.time < sample.time ? sample : (written ?? sample);
      if (!height) return null;
      return { clientDate: dayOf(height.time, member.zone), value: { type: 'HEIGHT', ...height } };
    },
    healthHistoryGoalsProfile: (_, _input, { member, world }) => healthProfileOf(member, world),
    vanityMetrics: (_, _input, { member, world }) => ({
      joinDate: startOf(member, world),
      logCount: member.daysWithSensor * 4,
    }),
    // userValues stays empty here because the Me resolver below fills it, for just the keys that
    // were asked for.
    me: (_, _input, { member, world }) => {
      const { id, email, firstName, lastName, zone, daysWithSensor } = member;
      return {
        id,
        firstName,
        lastName,
        email,
        startedAt: new Date(startOf(member, world)).toISOString(),
        stripeLocale: zone === 'Europe/London' ? 'gb' : 'us',
        eligibleForMetabolicPanel: daysWithSensor > 0,
        userValues: {},
        referralCode: daysWithSensor > 0 ? referralCodeOf(firstName) : null,
        showDexcomSetupPrompt: !isLinked(sensorOf(member, world)),
        analyticsId: id,
        sensorConfig: sensorOf(member, world).sensor,
        allSupportedSensorConfigs: SUPPORTED_SENSORS,
        hasEverSelectedG7: daysWithSensor > 0,
        stripeCustomerId: `cus_${id}`,
        hasAccessToDietitians: daysWithSensor > 0,
        dietitian: daysWithSensor > 0 ? { id: 'dietitian', firstName: 'Grace', lastName: 'Hall' } : null,
        hasReviewedClinicianNotesAvailable: false,
        demographics: demographicsOf(member, world),
      };
    },
  },
  Mutation: {
    generateProfileImageSignedUploadUrlAndFileKey(_, _input, { address }) {
      // A UUID has only hex digits and hyphens, so this key can go into the address without
      // encoding.
      const fileKey = randomUUID();
      return { fileKey, signedUrl: `${address}/pictures/${fileKey}?signature=${signatureFor(fileKey)}` };
    },
    setUserProfileImageKey(_, { fileKey }, { member: { id }, world }) {
      const profile_image_key = { profile_image_key: fileKey };
      // The stored value repeats its own key inside: userValues[id].profile_image_key becomes {
      // profile_image_key: fileKey }. Spreading the former values first keeps the member's other
      // keys, and on a first write there is simply nothing to spread.
      world.change(({ userValues }) => (userValues[id] = { ...userValues[id], profile_image_key }));
      return true;
    },
    setDemographics(_, { input }, { member, world }) {
      // Edits the diary's object in place, so fields that the input leaves out keep their stored
      // value. A null in the input is stored and then hides the sample's value too.
      world.change(() => Object.assign(world.diary(member.id).demographics, input));
      return demographicsOf(member, world);
    },
    updateHealthHistoryGoalsProfile(_, { input }, { member, world }) {
      world.change(() => {
        // The first partial edit copies the sample's other fields into the diary, and from then on
        // the stored profile alone counts. For a member with neither, healthProfileOf gives null,
        // which spreads to nothing.
        world.diary(member.id).healthProfile = { ...healthProfileOf(member, world), ...input };
      });
      return healthProfileOf(member, world);
    },
    setUserValue(_, { input: { key, value } }, { member: { id }, world }) {
      // Replaces the whole value under the key. An object stored there before is not merged with
      // the new one.
      world.change(({ userValues }) => (userValues[id] = { ...userValues[id], [key]: value }));
      return value;
    },
    registerUserTimezone(_, { input }, { member: { id }, world }) {
      world.change(({ userValues }) => (userValues[id] = { ...userValues[id], current_timezone: input }));
      return true;
    },
    registerUserLastAppUsageDate: () => true,
    generateMobileExternalPurchaseHandoff: (_, { input: { redirectPath } }, { address }) => ({
      url: address + redirectPath,
    }),
    trackMarketingEvent: () => true,
    submitInternalBugReport(_, _input, { address, now }) {
      // The last four digits of the time in seconds, without leading zeros: second 1,700,001,234
      // gives APP-1234, and a remainder of 7 gives APP-7. The numbers come round again after
      // 10,000 seconds.
      const issueIdentifier = `APP-${Math.floor(now() / 1000) % 10_000}`;
      return { issueIdentifier, issueUrl: `${address}/team/issues/${issueIdentifier}` };
    },
    upsertMarketingUser: () => true,
  },
  Me: {
    userValues: (me, { keys }, { member: { id, daysWithSensor, zone }, world }) => {
      // Written values are spread last, so a time zone that the member registered replaces the one
      // from the sample.
      const stored: Record<string, unknown> = {
        ...(daysWithSensor > 0 && {
          ...FINISHED_ONBOARDING,
          current_timezone: { timezone: zone },
          // Asked and answered, so that the question does not rise over each first visit.
          nps_state: { score: 9, submittedAt: world.written.begun },
        }),
        ...world.written.userValues[id],
      };
      // A key without a value is left out of the answer, not returned as null. The test is for
      // presence, so a stored null, false or 0 is still returned.
      return Object.fromEntries(keys.flatMap((key) => (key in stored ? [[key, stored[key]]] : [])));
    },
  },
};
