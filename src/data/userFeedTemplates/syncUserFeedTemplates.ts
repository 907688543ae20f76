/*
 * Copies the member's feed templates from the backend into the local database, one range of days
 * at a time. The dataset described near the end hands syncWindowedDataset the function for one
 * batch, the limits of the window and a way to find the newest local record. Each batch that is
 * not skipped requests its days, turns the templates into rows and upserts them.
 */
import type { ResultOf } from '@graphql-typed-document-node/core';
import { addDays } from 'date-fns/addDays';

import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { database } from '@/data/dbConfig/database';
import { SCHEMA_VERSION } from '@/data/dbConfig/tables';
import { UserFeedTemplatesSchema } from '@/data/dbConfig/UserFeedTemplatesSchema';
import { LookupDirection } from '@/data/gql/enums';
import { EMPTY_RESULT, type SyncResult } from '@/data/sync/SyncResult';
import { syncWindowedDataset } from '@/data/sync/syncWindowedDataset';
import { upsertRecords } from '@/data/sync/upsertRecords';
import type { WindowedDataset } from '@/data/sync/WindowedDataset';
import { SyncControlFlags } from '@/data/syncControl/SyncControlFlags';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { getFirstOrNull } from '@/lib/getFirstOrNull';
import { logger } from '@/lib/instrumentation/logger';

import { PaginatedUserFeedTemplatesInRange } from './graphql/PaginatedUserFeedTemplatesInRange';

type Template = ResultOf<
  typeof PaginatedUserFeedTemplatesInRange
>['paginatedUserFeedTemplateInRange']['userFeedTemplates'][number];

/**
 * The backend's id is kept twice, as text for the row's own id and unchanged as dbId: 42 becomes
 * id '42' and dbId 42. The nested content is stored as JSON text.
 */
const toRow = ({ id, contentTemplate, ...template }: Template) => ({
  ...template,
  id: String(id),
  dbId: id,
  contentTemplate: contentTemplate ? JSON.stringify(contentTemplate) : '',
});

/** About half of the forward pulls are left out, to spare the backend: templates seldom change. */
const isLeftOut = (direction: LookupDirection) =>
  direction === LookupDirection.Forwards && Math.random() > 0.5;

export async function syncUserFeedTemplatesPerBatch(
  lookupDirection: LookupDirection,
  from: Date,
  to: Date,
): Promise<SyncResult> {
  // A skipped pull ends before any request or write. Pulls in another direction than forwards are
  // not skipped.
  if (isLeftOut(lookupDirection)) return EMPTY_RESULT;
  // Read before the request, so that upsertRecords gets the count from before the wait. Read
  // afterwards, it would already include a reset that happened meanwhile.
  const resetsBefore = database.resets;
  // Asks for one day beyond `to`: when that is the 10th, toDate names the 11th.
  const days = { fromDate: formatDate(from), toDate: formatDate(addDays(to, 1)) };
  logger.debug(
    `[syncUserFeedTemplatesQuery] Syncing templates ${lookupDirection} - from ${days.fromDate} to ${days.toDate}`,
  );
  const answer = await graphqlRequestClient.request(PaginatedUserFeedTemplatesInRange, {
    ...days,
    lookupDirection,
    schemaVersion: SCHEMA_VERSION,
  });
  const templates = answer.paginatedUserFeedTemplateInRange.userFeedTemplates;
  await upsertRecords(UserFeedTemplatesSchema, templates.map(toRow), resetsBefore);
  // Counts each template received as created, whether or not its row was there before.
  return { created: templates.length, updated: 0, deleted: 0 };
}

/**
 * Gives null while the table is empty.
 */
const getMostRecentUserFeedTemplateRecordByUpdatedAt = async () =>
  getFirstOrNull(await database.query(UserFeedTemplatesSchema).sortBy('updatedAt', 'desc').take(1).fetch());

/**
 * Date.UTC counts months from zero, so the 8 in syncBackwardsUntil is September.
 */
const userFeedTemplates: WindowedDataset = {
  name: 'userFeedTemplates',
  syncPerBatch: syncUserFeedTemplatesPerBatch,
  maxBatchIterations: 3,
  daysToSync: 150,
  syncControlFlagFrom: SyncControlFlags.USER_FEED_TEMPLATES_FETCHED_FROM,
  syncControlFlagTo: SyncControlFlags.USER_FEED_TEMPLATES_FETCHED_TO,
  mostRecentRecordByUpdatedAt: getMostRecentUserFeedTemplateRecordByUpdatedAt,
  syncBackwardsUntil: Date.UTC(2020, 8, 1),
};

export const syncUserFeedTemplates = (forwardsOnly = true) =>
  syncWindowedDataset(userFeedTemplates, forwardsOnly);
