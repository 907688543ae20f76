/*
 * Reads the stored insight of a context and, if there is none, has the backend generate one and
 * then syncs. The new insight is not taken from the mutation: it arrives through the watched local
 * query once the sync has stored it.
 */
import { useEffect, useState } from 'react';

import type { AssistantContextType } from '@/data/assistant/AssistantScreenContext';
import type { UiEntry } from '@/data/entries/UiEntry';
import { HealthLogMachineState } from '@/data/gql/enums';
import { isOfflineRecord } from '@/data/logs/offlineRecords';
import { logger } from '@/lib/instrumentation/logger';

import { generateContextBasedInsightMutation } from './generateContextBasedInsightMutation';
import { InsightType } from './InsightType';
import { syncRecentInsights } from './syncRecentInsights';
import { useGetInsightsByContext } from './useGetInsightsByContext';

interface Wanted {
  contextType: AssistantContextType;
  contextId: string | null;
  /** The log under review. An insight waits until it is complete and the backend knows it. */
  entry?: Pick<UiEntry, 'id' | 'machineState'>;
  enabled?: boolean;
}

const FALLBACK = 'An unknown error occurred while generating context-based insight';
const isReady = (entry: Wanted['entry']) =>
  !entry || (entry.machineState === HealthLogMachineState.Complete && !isOfflineRecord(entry.id));

/** The stored insight about a meal. When there is none, the backend is asked once to write it. */
export function useGetOrGenerateContextBasedInsight({
  contextType,
  contextId,
  entry,
  enabled = true,
}: Wanted) {
  // Null when disabled, which empties the query and also blocks generation.
  const wantedId = enabled ? contextId : null;
  const { isLoading, value } = useGetInsightsByContext(InsightType.MealReview, wantedId);
  const insight = value?.[0] ?? null;
  const [generation, setGeneration] = useState<{ contextId: string; isRunning: boolean; error?: string }>();
  // State left from another context is ignored, so its spinner or error does not show here.
  const own = generation?.contextId === wantedId ? generation : undefined;

  // `own` stays set after a run, failed or not, so the same context is not requested again in a
  // loop.
  const shouldGenerate = Boolean(wantedId) && !isLoading && !insight && !own && isReady(entry);
  useEffect(() => {
    if (!shouldGenerate || !wantedId) return;
    // A start takes over the state; an end is written only if its context is still the latest. A
    // late end for meal A thus leaves the state of meal B alone.
    const tell = (isRunning: boolean, error?: string) =>
      setGeneration((latest) =>
        isRunning || latest?.contextId === wantedId ? { contextId: wantedId, isRunning, error } : latest,
      );
    const run = async () => {
      tell(true);
      let error: string | undefined;
      try {
        await generateContextBasedInsightMutation({ contextType, contextId: wantedId });
      } catch (failure) {
        error = (failure instanceof Error && failure.message) || FALLBACK;
        // Shows the error at once instead of after the sync below.
        tell(false, error);
      }
      await syncRecentInsights().catch((failure) =>
        logger.warn('[useGetOrGenerateContextBasedInsight] could not fetch insights', { error: failure }),
      );
      // Loading ends only after the sync, so a success does not briefly look like having no
      // insight.
      tell(false, error);
    };
    void run();
  }, [contextType, shouldGenerate, wantedId]);

  return {
    contextBasedInsight: insight,
    isContextBasedInsightLoading: isLoading || Boolean(own?.isRunning),
    contextBasedInsightError: own?.error ?? null,
  };
}
