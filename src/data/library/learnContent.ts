/*
 * Reads learn content from the CMS and adds what a screen needs: a parsed date, the author's name,
 * a resized picture and, for articles, the HTML of the page. A slug that starts with the folder is
 * requested as it is; any other is searched for in the subfolders. Both ways end in `fill`.
 */
import { parse } from 'date-fns/parse';

import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { getStories } from '@/lib/storyblok/client';
import { getResizedImage } from '@/lib/storyblok/getResizedImage';
import { requestStory } from '@/lib/storyblok/requestStory';

import { articleHtml } from './articleHtml';
import { getLearnAuthor } from './learnAuthors';
import type { LearnContent, LearnFileContent, LearnPageContent } from './records/LearnContent';
import type { StoryblokStory } from './records/StoryblokStory';

type SentStory = StoryblokStory<LearnPageContent | LearnFileContent>;

const FOLDER = 'learn-contents/';

async function fill(story: SentStory): Promise<LearnContent> {
  const { content } = story;
  try {
    // An author that cannot be read does not spoil the content, as `getLearnAuthor` catches its
    // own errors and still gives a name.
    const { author = '', date, image } = content;
    // Only the day counts: "2025-03-04 10:30" becomes local midnight of 4 March. Without a date it
    // is this moment.
    const filled = {
      ...content,
      parsedDate: date ? parse(date.split(' ')[0] ?? '', 'yyyy-MM-dd', new Date()) : new Date(),
      fullAuthor: await getLearnAuthor(author),
      ...(image?.filename && { image: { ...image, filenameResized: getResizedImage(image.filename) } }),
      ...(content.component === 'learn-article' && { bodyHtml: articleHtml({ ...content.body }) }),
    };
    return { ...story, content: filled } as LearnContent;
  } catch (error) {
    // The cause stays in the breadcrumb; callers get an error with just the title.
    leaveBreadcrumbFromError(error);
    throw new Error(`Invalid content ${content.title}`);
  }
}

export const getLearnContentBySlug = async (fullSlug: string): Promise<LearnContent> =>
  fill(await requestStory<SentStory>(fullSlug, { resolve_relations: 'global-reference.reference' }));

/** The newest content of that name in any folder, or null. */
export async function getLearnContentByWildcardSlug(slug: string): Promise<LearnContent | null> {
  const [newest] = await getStories<SentStory>({
    starts_with: FOLDER,
    sort_by: 'created_at:desc',
    by_slugs: `${FOLDER}*/${slug}`,
    per_page: 1,
  });
  return newest ? fill(newest) : null;
}

/** Content by its full slug, or by the last part of it. */
export const getLearnContent = (slug: string): Promise<LearnContent | null> =>
  slug.startsWith(FOLDER) ? getLearnContentBySlug(slug) : getLearnContentByWildcardSlug(slug);
