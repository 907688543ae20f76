/*
 * Turns insight rows of the local database into the objects that screens read. The list conversion
 * drops one type and hands the rest to the single conversion, which parses the two JSON columns.
 * An unknown insight type only brings a warning, while an unknown interaction type throws and so
 * fails the whole list.
 */
import type { InsightsModel } from '@/data/dbConfig/InsightsSchema';
import { logger } from '@/lib/instrumentation/logger';

import { InsightType } from './InsightType';

const INTERACTIONS = ['OPEN_INSIGHT', 'OPEN_RELATED_CONTENT'] as const;

interface InsightContent {
  url?: string;
  title?: string;
  description?: string;
  categories?: string[];
  heroImage?: string;
}

interface InsightInteraction {
  type: (typeof INTERACTIONS)[number];
  /** How often the member did it. */
  count: number;
}

/** A few words of the backend about a meal or a day, as screens read them. */
export interface UiInsight {
  id: string;
  title: string;
  description: string;
  /** One of `InsightType`, or a later one that this version does not know. */
  type: string;
  metadata: InsightContent[] | null;
  interactions?: InsightInteraction[];
  logId: string | null;
  zoneId: string | null;
  clientDate: string | null;
}

const KNOWN_TYPES: readonly string[] = Object.values(InsightType);

function checkInteraction(interaction: InsightInteraction): InsightInteraction {
  // The values come from JSON.parse, so their declared type proves nothing at run time.
  if (INTERACTIONS.includes(interaction.type)) return interaction;
  throw new Error(`Unknown insight interaction type: ${interaction.type}`);
}

export function databaseInsightToUiInsight(row: InsightsModel): UiInsight {
  const { id, title, description, type, metadata, interactions, logId, zoneId, clientDate } = row;
  if (!KNOWN_TYPES.includes(type)) logger.warn(`Unknown insight type: ${type}`);
  // A null or empty column gives undefined, and the result then has no interactions field; '[]'
  // gives an empty list.
  const done: InsightInteraction[] | undefined = interactions ? JSON.parse(interactions) : undefined;
  return {
    id,
    title,
    description,
    type,
    metadata: metadata ? JSON.parse(metadata) : null,
    ...(done && { interactions: done.map(checkInteraction) }),
    logId,
    zoneId,
    clientDate,
  };
}

export const databaseInsightsToUiInsights = (rows: InsightsModel[]): UiInsight[] =>
  rows.filter(({ type }) => type !== InsightType.MealReviewInsight).map(databaseInsightToUiInsight);

/**
 * Without interactions an insight counts as unopened, as it does with an OPEN_INSIGHT entry whose
 * count is 0.
 */
export const wasOpened = ({ interactions = [] }: UiInsight): boolean =>
  interactions.some(({ type, count }) => type === 'OPEN_INSIGHT' && count > 0);
