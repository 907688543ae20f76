/*
 * Loads a template by its identifier and shapes it as a story. Failures are reported, not
 * returned.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useMemo, useState } from 'react';

import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { UserFeedTemplateContentQuery } from './graphql/UserFeedTemplateContentQuery';
import type { InsightStory } from './UserFeed';

/** The story of a template that is no insight of a day. */
export function useStoryOfTemplate(identifier = '') {
  // An empty identifier sends no request.
  const { data, error, loading } = useQuery(UserFeedTemplateContentQuery, {
    skip: !identifier,
    variables: { identifier },
  });
  useEffect(() => {
    if (error) sendErrorReport(error, 'useLazilyQueryUserFeedTemplateContent');
  }, [error]);
  const template = data?.getUserFeedTemplateByIdentifier;
  // Date.now is passed uncalled, so React runs it for the first render only and `activeAt` stays
  // the same afterwards.
  const [openedAt] = useState(Date.now);
  const story = useMemo(
    (): InsightStory | undefined =>
      template?.content
        ? { id: 'ephemeral', identifier, activeAt: openedAt, content: template.content }
        : undefined,
    [identifier, openedAt, template],
  );
  // A story already at hand hides any further loading.
  return { isLoading: loading && !story, story };
}
