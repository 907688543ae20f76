import type { LearnArticleContent } from './LearnArticle';
import type { StoryblokAsset, StoryblokStory } from './StoryblokStory';

/** What the app adds to content that the CMS has sent. */
export interface LearnContentExtras {
  parsedDate: Date;
  fullAuthor: { name: string };
}

export interface LearnPageContent extends Omit<LearnArticleContent, 'image' | 'video'> {
  /** The address of a film, or empty. */
  video: string;
  image?: StoryblokAsset & { filenameResized?: string };
}

export interface LearnFileContent {
  component: 'learn-video' | 'learn-pdf';
  title: string;
  /** Where the film or the document lies. */
  url: string;
  author?: string;
  date?: string;
  image?: StoryblokAsset & { filenameResized?: string };
}

export type LearnPage = StoryblokStory<LearnPageContent & LearnContentExtras & { bodyHtml: string }>;
type LearnFile = StoryblokStory<LearnFileContent & LearnContentExtras>;
/** An article, film or document that is read from the CMS when it is opened. */
export type LearnContent = LearnPage | LearnFile;
