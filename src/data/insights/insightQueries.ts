import { database } from '@/data/dbConfig/database';
import { InsightsSchema } from '@/data/dbConfig/InsightsSchema';
import { oneOf } from '@/lib/database/match';
import { getFirstOrNull } from '@/lib/getFirstOrNull';

import { InsightType } from './InsightType';

const insights = database.query(InsightsSchema);
/** Without those that the backend has withdrawn. */
const validInsights = insights.where({ deletedAt: null });

export const getMostRecentInsightsRecordByUpdatedAt = async () =>
  getFirstOrNull(await insights.sortBy('updatedAt', 'desc').take(1).fetch());

export const getInsightsByLogIdQuery = (logId: string) => validInsights.where({ logId });

export const getInsightsForDateQuery = (clientDate: string, types: readonly InsightType[]) =>
  validInsights.where({ clientDate, type: oneOf<string>(types) });

/** The insights on a meal, by the log's id, or on a day, by its "yyyy-MM-dd". */
export const getInsightsByContextQuery = (type: InsightType, key: string) =>
  validInsights.where({ type, ...(type === InsightType.MealReview ? { logId: key } : { clientDate: key }) });
