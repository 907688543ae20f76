import type { TypedDocumentNode } from '@graphql-typed-document-node/core';

import { cacheClient } from '@/data/backend/cacheClient';
import { queryClient } from '@/data/backend/queryClient';

import { DismissInsightModal } from './graphql/DismissInsightModal';
import { MarkModalOpened } from './graphql/MarkModalOpened';
import { MarkStoryCompleted } from './graphql/MarkStoryCompleted';
import { insightsQueryKeys } from './insightsQueryKeys';

/** Tells the backend what became of a story. Of the app's own ones it knows nothing. */
async function mark(mutation: TypedDocumentNode<unknown, { id: string }>, id: string): Promise<void> {
  if (!id || id.startsWith('static')) return;
  try {
    await cacheClient.mutate({ mutation, variables: { id } });
  } catch {
    // The member loses nothing by it.
  }
}

/** From then on the timeline shows the insight as read. */
export async function markModalOpened(id: string): Promise<void> {
  await mark(MarkModalOpened, id);
  await queryClient.invalidateQueries({ queryKey: insightsQueryKeys.allClientDateRanges });
}
export const markStoryCompleted = (id: string): Promise<void> => mark(MarkStoryCompleted, id);
export const dismissInsightModal = (id: string): Promise<void> => mark(DismissInsightModal, id);
