import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { RelatedAppScreenTag } from '@/data/library/records/RelatedAppScreenTag';
import type { ContentCollectionIndex } from '@/data/library/records/StoryblokStory';

import { cmsAsset, cmsVideo } from './cmsFiles';
import { derivedUuid } from './derivedId';
import { onDemand } from './onDemand';
import { richText } from './richText';
import { storyEnvelope } from './storyEnvelope';

/** An article as it is written. */
export interface ArticleSource {
  slug: string;
  title: string;
  text: string;
  /** ISO 8601, or the day of it. */
  published: string;
  /** "yyyy-MM-dd HH:mm", where it is not the day on which it was published. News are in this order. */
  date?: string;
  uuid?: string;
  /** The screens that suggest it. */
  screens?: readonly RelatedAppScreenTag[];
  /** Its film on the stream host. */
  film?: string;
  /** The film has a picture of its own. Others begin with that of the article. */
  hasPoster?: boolean;
  prominence?: string;
  featureFlag?: string;
}

const AUTHOR = 'db494980-b8c9-4921-ba24-69e37d696332';

function toRecord(folder: string, source: ArticleSource, index: number): LearnArticle {
  const {
    date = `${source.published} 00:00`,
    featureFlag = '',
    film,
    hasPoster = false,
    prominence = '',
    published,
    screens = [],
    slug,
    text,
    title,
    uuid,
  } = source;
  return storyEnvelope({
    folder: `app-content-library/${folder}`,
    slug,
    name: title,
    published,
    uuid,
    position: (index + 1) * 10,
    content: {
      _uid: derivedUuid(`content ${slug}`),
      body: richText(text),
      date,
      type: 'Article',
      audio: '',
      image: cmsAsset(`${slug}.jpg`),
      title,
      video: film ? [cmsVideo(film, cmsAsset(hasPoster ? `${slug}-film.jpg` : ''))] : [],
      author: AUTHOR,
      component: 'learn-article',
      prominence,
      featureFlag,
      targetSensor: '',
      isPlaceholder: false,
      horizontalImage: cmsAsset(),
      shortDescription: '',
      relatedAppScreens: screens,
    },
  });
}

/** The articles of one folder by their slugs, in the order in which they are given. */
export const articlesOf = (
  folder: string,
  sources: readonly ArticleSource[],
): ContentCollectionIndex<LearnArticle> =>
  onDemand(sources, (source, index) => toRecord(folder, source, index));
