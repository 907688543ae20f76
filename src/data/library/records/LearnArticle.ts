import type { RichTextDocument } from './RichTextDocument';
import type { ContentVideoBlock, StoryblokAsset, StoryblokStory } from './StoryblokStory';

export interface LearnArticleContent {
  _uid: string;
  body: RichTextDocument;
  /** "yyyy-MM-dd HH:mm" in local time, or empty. */
  date: string;
  type: string;
  audio: string;
  image: StoryblokAsset;
  title: string;
  video: readonly ContentVideoBlock[];
  /** The uuid of the author's record. */
  author: string;
  component: 'learn-article';
  /** How news of the app are announced: empty, "full-screen", "bottom-sheet", "notification" or "silent". */
  prominence: string;
  /** News with a flag show only while it is on. */
  featureFlag: string;
  targetSensor: string;
  isPlaceholder: boolean;
  horizontalImage?: StoryblokAsset;
  shortDescription: string;
  /** The screens that suggest the article, such as "MY-DATA-SPIKE_COUNT". */
  relatedAppScreens?: readonly string[];
}

/** An article, a lesson or a piece of news. */
export type LearnArticle = StoryblokStory<LearnArticleContent>;
