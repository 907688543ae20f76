import type { LearnArticle } from '@/data/library/records/LearnArticle';

/** News about a feature shows only to members who have it. */
export const storyMatchesFeatureFlags = (
  { content: { featureFlag } }: LearnArticle,
  flags: Readonly<{ [key: string]: unknown }>,
): boolean => !featureFlag || (flags[featureFlag] ?? false) !== false;
