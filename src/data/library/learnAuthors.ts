import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { requestStoryByUuid } from '@/lib/storyblok/requestStory';
import { openKeyValueStore } from '@/platform/keyValueStore';

import type { ContentAuthor } from './records/Recipe';

/** Authors are read once and then kept on the phone. */
const authors = openKeyValueStore('storyblock');
const keyOf = (uuid: string) => `@authors:_${uuid}`;

/** Who has written an article. It is "Tidera" when that cannot be told. */
export async function getLearnAuthor(uuid: string): Promise<{ name: string }> {
  try {
    const kept = authors.getString(keyOf(uuid));
    if (kept) return (JSON.parse(kept) as { data: { story: ContentAuthor } }).data.story.content;
    const story = await requestStoryByUuid<ContentAuthor>(uuid);
    if (!story) throw new Error('There is no such author');
    authors.set(keyOf(uuid), JSON.stringify({ data: { story } }));
    return story.content;
  } catch (error) {
    leaveBreadcrumbFromError(error);
    return { name: 'Tidera' };
  }
}
