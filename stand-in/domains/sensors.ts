/*
 * Answers for a member's glucose sensor, its link to an account, the orders for it and the payment
 * details. The choice is read through sensorOf and written through changeSensor, so switching,
 * linking or unlinking decides what sensorStatus and refreshSensorDataWithStatus answer next.
 * Dates of orders and renewals come from the member's diary or are counted from
 * world.written.begun, while the card and the address are fixed.
 */
import { changeSensor, isLinked, sensorOf, SUPPORTED_SENSORS } from '../sample/sensors';
import type { Resolvers } from '../types';

const MINUTE = 60_000;
/**
 * Asks only for text without spaces on both sides of an @, so even a@b passes.
 */
const EMAIL = /^\S+@\S+$/;

export const sensors: Resolvers = {
  Query: {
    sensorStatus(_, _input, { member, now, history, world }) {
      const choice = sensorOf(member, world);
      if (!choice.sensor) return null;
      const isConnected = isLinked(choice);
      const latest = history().glucose().at(-1)?.time;
      // After an unlinking, no later reading counts: with the latest reading at 1000 and the
      // unlinking at 900 the answer is 900. Without readings the value stays undefined.
      const mostRecentValue = latest && Math.min(latest, choice.unlinkedAt ?? latest);
      return {
        active: isConnected,
        isConnected,
        vendor: choice.linked ?? choice.sensor.manufacturer,
        mostRecentValue,
        lastKnownData: mostRecentValue,
        lastScrapeAttempt: now(),
        nextScheduledScrape: now() + 5 * MINUTE,
      };
    },
    hasConsented: (_, _input, { member: { id }, world }) => ({
      hasConsented: world.written.userValues[id]?.study_consent === true,
    }),
    getCgmRequirementsMetV2: () => ({
      dexcom: { hasSupportedShippingAddress: true, requirementsMet: true },
      abbott: null,
    }),
    getCgmSubscription: (_, _input, { member: { daysWithSensor }, world }) =>
      daysWithSensor > 0
        ? {
            nextRenewalDate: world.written.begun + 12 * 24 * 60 * MINUTE,
            period: 'monthly',
            status: 'active',
            stripeSubscriptionId: 'sub_sample',
          }
        : null,
    getLatestCGMOrder(_, _input, { member: { id, daysWithSensor }, world }) {
      const { kitOrderedAt } = world.diary(id);
      // An order made in the app wins. Otherwise a member with sensor days has one from 18 days
      // before begun; for the rest this is false, which the next line turns into null.
      const createdAt = kitOrderedAt ?? (daysWithSensor > 0 && world.written.begun - 18 * 24 * 60 * MINUTE);
      if (!createdAt) return null;
      const kit = kitOrderedAt
        ? {
            sku: 'cgm-us-dexcom-stelo-adhoc_box-202410',
            skuTitle: 'Stelo Glucose Biosensor',
            status: 'processing',
          }
        : { sku: 'cgm-us-dexcom-g7', skuTitle: 'Dexcom G7, three sensors', status: 'complete' };
      // An order from createAdhocCgmOrder is still being processed, so it has nothing to track
      // yet.
      const fulfillment = kitOrderedAt
        ? null
        : { trackingNumber: '1Z999', trackingUrl: 'https://example.com/tracking/1Z999' };
      return {
        createdAt,
        type: kitOrderedAt ? 'us_adhoc_cgm_order' : 'us_cgm_order',
        items: [{ ...kit, createdAt, fulfillment }],
      };
    },
    retrieveDefaultPaymentCard: () => ({ brand: 'visa', last4: '4242' }),
    getAddressFromStripe: () => ({
      line1: '12 Garden Street',
      line2: '',
      city: 'Albany',
      state: 'NY',
      zip: '12207',
      country: 'US',
    }),
  },
  Mutation: {
    refreshSensorDataWithStatus(_, { input: { priority } }, { member, now, history, world }) {
      if (!isLinked(sensorOf(member, world))) return { error: 'not_connected' };
      const readings = history().glucose();
      const isAsked = priority === 'user_initiated';
      // Only a refresh that the user asked for counts as an import, with the readings of the last
      // 15 minutes. Other priorities report 0 but still give the time of the latest reading.
      return {
        recordsImported: isAsked ? readings.filter(({ time }) => time > now() - 15 * MINUTE).length : 0,
        mostRecentValue: readings.at(-1)?.time,
        nextScheduledScrape: now() + 5 * MINUTE,
      };
    },
    switchSensor(_, { input }, { member, world }) {
      // Manufacturer, model and connection must match together; otherwise nothing is changed and
      // the answer is false.
      const chosen = SUPPORTED_SENSORS.find(
        ({ manufacturer, model, connection }) =>
          manufacturer === input.manufacturer && model === input.model && connection === input.connection,
      );
      if (chosen) changeSensor(member, world, { sensor: chosen });
      return chosen !== undefined;
    },
    connectLibreView(_, { input }, { member, world }) {
      if (!EMAIL.test(input?.libreViewEmail ?? '')) return { success: false, error: 'Unknown account' };
      // The old unlinking time has to go along with the new link, or sensorStatus would keep
      // capping the latest reading at it.
      changeSensor(member, world, { linked: 'abbott', unlinkedAt: undefined });
      return { success: true };
    },
    disconnectLibreView(_, _input, { member, now, world }) {
      changeSensor(member, world, { linked: null, unlinkedAt: now() });
      return { success: true };
    },
    createAdhocCgmOrder(_, _input, { member, now, world }) {
      // getLatestCGMOrder reads this one time, so a second order takes the place of the first.
      world.change(() => (world.diary(member.id).kitOrderedAt = now()));
      return true;
    },
  },
};
