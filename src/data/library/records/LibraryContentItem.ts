import type { BlogPost } from './BlogPost';
import type { LearnArticle } from './LearnArticle';
import type { Recipe } from './Recipe';

/** A record with the kind of the collection that it was found in. */
export type LibraryContentItem =
  | BlogPost
  | (Recipe & { __type: 'recipe' })
  | (LearnArticle & { __type: 'story' | 'metabolic-video-series' });
