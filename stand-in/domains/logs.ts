/*
 * Answers queries about a member's log entries and carries out the writes, which go through
 * createLog, changeLog and deleteLog with the asker. A meal for analysis is stored at once in
 * state ANALYZING, together with its foods and a doneAt four seconds ahead. A push that carries
 * the entry's timestamp follows after the same delay.
 */
import { randomUUID } from 'node:crypto';

import { changedOrWithin, daysUntil } from '../ranges';
import { findFoods, findFoodsInPhoto } from '../sample/describedFoods';
import { foodItem } from '../sample/foodItems';
import { signatureFor } from '../signatureFor';
import type { Resolvers } from '../types';
import { changeLog, createLog, deleteLog } from '../writeLogs';

const ANALYSIS_MS = 4000;

export const logs: Resolvers = {
  Query: {
    paginatedLogsInRange(_, { input }, { history }) {
      const { zone, logs } = history();
      const isWithin = daysUntil(input, zone);
      const found = changedOrWithin(logs(), input, zone, ({ timestamp }) => isWithin(timestamp));
      const { supportedTypes } = input;
      // Without supportedTypes every type passes, while an empty list lets none through.
      return { logs: supportedTypes ? found.filter(({ type }) => supportedTypes.includes(type)) : found };
    },
  },
  Mutation: {
    newEntry(_, { input }, asker) {
      const entry = createLog(asker, input);
      return { id: entry.pubId, entry };
    },
    updateEntry(_, { input: { entries } }, asker) {
      for (const { id, ...changes } of entries) changeLog(asker, id, changes);
      return true;
    },
    deleteEntry: (_, { id }, asker) => deleteLog(asker, id),
    asyncNewHealthLogFoodWithMacros(_, { input: { description, image, logTimestamp } }, asker) {
      const content = { timestamp: logTimestamp, imageKey: image?.imageKey ?? null };
      const { pubId } = createLog(
        asker,
        { ...content, type: 'FOOD_WITH_MACROS', machineState: 'ANALYZING' },
        (logId) => {
          // A description of spaces alone trims to nothing, so the photo decides the foods
          // instead.
          const found = description?.trim()
            ? findFoods(description)
            : findFoodsInPhoto(image?.imageBase64 ?? '');
          const foods = found.map(({ food, name, servings }) => foodItem(logId, name, food, servings));
          const title = description?.trim() || foods.map(({ name }) => name).join(' and ');
          return { analysis: { doneAt: asker.now() + ANALYSIS_MS, title, foods } };
        },
      );
      const data = { health_log_updated: '1', healthLogTimestamp: String(logTimestamp) };
      // The delay is the one used for doneAt, so the push falls due with the analysis. unref keeps
      // a waiting push from holding the process open.
      setTimeout(() => asker.world.push(asker.member.id, { data }), ANALYSIS_MS).unref();
      return { healthLogId: pubId };
    },
    updateHealthLogMachineState(_, { input: { healthLogId, machineState } }, asker) {
      changeLog(asker, healthLogId, { machineState });
      return { healthLogId, machineState };
    },
    generateEntryImageSignedUploadUrlAndFileKey(_, { defaultKey }, { member, address, fault }) {
      // A key made here contains a slash, hence the encoding in the path. The signature covers the
      // raw key, not the encoded one.
      const fileKey = defaultKey && !fault?.otherKey ? defaultKey : `${member.id}/${randomUUID()}`;
      const path = `/pictures/${encodeURIComponent(fileKey)}?signature=${signatureFor(fileKey)}`;
      return { fileKey, signedUrl: address + path };
    },
  },
};
