import type { FeedDay } from '@/data/insights/useInsightsFeed';
import type { UserFeed } from '@/data/insights/UserFeed';

/** Each insight once, as it came first. */
export function getDistinctInsights(days: readonly FeedDay[]): UserFeed[] {
  const known = new Set<string>();
  return days
    .flatMap(({ feed }) => feed)
    .filter(({ identifier }) => !known.has(identifier) && known.add(identifier));
}

/** Those that hold the text, in the case in which it is written. */
export const filterInsights = (
  insights: readonly UserFeed[],
  text: string,
  onlyGuided: boolean,
): UserFeed[] =>
  insights.filter(({ content, identifier }) => {
    const searched = [identifier, content?.header ?? '', content?.title, content?.description].join(' ');
    return searched.includes(text) && (!onlyGuided || content?.featureInGuidedDayReview);
  });
