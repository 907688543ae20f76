import { whatsNew } from '@/content/whatsNew';
import { cmsAsset } from '@/content/writing/cmsFiles';
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import { leaveBreadcrumbFromError } from '@/lib/instrumentation/breadcrumbs';
import { createPhoneStore } from '@/lib/memberStore';
import { getStories } from '@/lib/storyblok/client';
import { parseCmsText } from '@/lib/storyblok/parseCmsText';
import { readTextFiles, writeTextFile } from '@/platform/textFiles';

type Stories = Readonly<{ [slug: string]: LearnArticle }>;

const FILES = 'library/whats-new';
const CMS_FOLDER = 'app-content-library/whats-new/';
/** A slug names a file, so it must not lead elsewhere. */
const SLUG = /^[\w-]+$/;

/** The CMS leaves out what its editors left empty, which no list or page expects of a story. */
const UNWRITTEN: Pick<LearnArticle['content'], 'body' | 'date' | 'image' | 'prominence' | 'video'> = {
  body: { type: 'doc', content: [] },
  date: '',
  image: cmsAsset(),
  prominence: '',
  video: [],
};
const complete = (story: LearnArticle): LearnArticle => ({
  ...story,
  content: { ...UNWRITTEN, ...story.content },
});

interface WhatsNewState {
  stories: Stories;
  /** The CMS has told what there is beside the stories on the phone. */
  isUpToDate: boolean;
}

/** News of the app: what came with this version, and what was read from the CMS since. */
export const useWhatsNewStore = createPhoneStore<WhatsNewState>()(() => ({
  stories: whatsNew,
  isUpToDate: false,
}));

/** The stories on the phone. A file that cannot be read is left out, and so it is fetched again. */
export async function getCachedWhatsNewArticles(): Promise<Stories> {
  const stored: { [slug: string]: LearnArticle } = {};
  try {
    for (const [name, text] of Object.entries(await readTextFiles(FILES)))
      try {
        stored[name.split('.')[0] ?? ''] = complete(parseCmsText<LearnArticle>(text));
      } catch (error) {
        leaveBreadcrumbFromError(error, { name });
      }
  } catch (error) {
    leaveBreadcrumbFromError(error);
  }
  return { ...whatsNew, ...stored };
}

/** Reads the stories that the phone does not have yet, and keeps them. */
export async function fetchStoryblokWhatsNewStories(): Promise<Stories> {
  const known = await getCachedWhatsNewArticles();
  const sent = await getStories<LearnArticle>({
    version: 'published',
    starts_with: CMS_FOLDER,
    sort_by: 'content.published_at:desc',
    excluding_slugs: Object.keys(known)
      .map((slug) => CMS_FOLDER + slug)
      .join(','),
  });
  const stories = sent.filter(({ slug }) => SLUG.test(slug)).map(complete);
  for (const story of stories) await writeTextFile(FILES, `${story.slug}.json`, JSON.stringify(story));
  return { ...known, ...Object.fromEntries(stories.map((story) => [story.slug, story])) };
}

/** Shows what is on the phone, then what is new. Without a network the former stays. */
export async function refreshWhatsNewStories(): Promise<void> {
  useWhatsNewStore.setState({ stories: await getCachedWhatsNewArticles() });
  try {
    useWhatsNewStore.setState({ stories: await fetchStoryblokWhatsNewStories(), isUpToDate: true });
  } catch (error) {
    leaveBreadcrumbFromError(error);
  }
}
