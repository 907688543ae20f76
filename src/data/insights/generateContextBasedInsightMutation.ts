import type { AssistantContextType } from '@/data/assistant/AssistantScreenContext';
import { graphqlRequestClient } from '@/data/backend/graphqlRequestClient';
import { InsightsGenerationJobStatus } from '@/data/gql/enums';
import { getClientDate, parseDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS, SECOND_MS } from '@/lib/dateHelper/units';
import { createMemberMap } from '@/lib/memberStore';

import { GenerateContextBasedInsight } from './graphql/GenerateContextBasedInsight';
import { GetStatusOfInsightsGenerationJob } from './graphql/GetStatusOfInsightsGenerationJob';

const PAUSE_MS = SECOND_MS;
const LONGEST_MS = 2 * MINUTE_MS;

interface InsightContext {
  contextType: AssistantContextType;
  /** The id of a log or a zone, or a day. */
  contextId: string;
}

function toVariables({ contextType, contextId }: InsightContext) {
  if (contextType === 'meal_review') return { contextType, logId: contextId };
  if (contextType === 'zone_review') return { contextType, zoneId: contextId };
  return { contextType, date: getClientDate(parseDate(contextId)) };
}

/** Resolves when the backend has written the insight, and rejects when it has given up or takes too long. */
async function waitForInsightsJob(jobId: string): Promise<void> {
  const start = Date.now();
  while (Date.now() - start < LONGEST_MS) {
    const answer = await graphqlRequestClient.request(GetStatusOfInsightsGenerationJob, { jobId });
    const status = answer.getStatusOfInsightsGenerationJob?.status;
    if (status === InsightsGenerationJobStatus.Successful) return;
    if (status === InsightsGenerationJobStatus.Failed) throw new Error('Insights generation failed');
    if (status !== InsightsGenerationJobStatus.Processing) throw new Error('Invalid job id');
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
  }
  throw new Error('Timeout reached while polling for insights');
}

async function generate(context: InsightContext): Promise<void> {
  const answer = await graphqlRequestClient.request(GenerateContextBasedInsight, toVariables(context));
  await waitForInsightsJob(answer.generateContextBasedInsight ?? '');
}

const running = createMemberMap<string, Promise<void>>('insightJobs');

/** Lets the backend write an insight. Several who want the same one at once wait for one job. */
export function generateContextBasedInsightMutation(context: InsightContext): Promise<void> {
  const key = `${context.contextType} ${context.contextId}`;
  const job = running.get(key) ?? generate(context).finally(() => running.delete(key));
  running.set(key, job);
  return job;
}
