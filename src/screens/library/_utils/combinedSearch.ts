/*
 * Searches recipes, posts and stories by fuzzy matching and returns slugs. Each collection has its
 * own index that turns items into flat records with weighted fields. The combined search queries
 * all three, merges the hits by score, where lower is better, and keeps the order recipe, post,
 * story on equal scores. A slug held by two collections would come out twice.
 */
import Fuse, { type FuseResult, type IFuseOptions } from 'fuse.js';

import { storyMap } from '@/content/libraryCollections';
import { posts } from '@/content/posts';
import { recipes } from '@/content/recipes';
import type { BlogPost } from '@/data/library/records/BlogPost';
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { Recipe } from '@/data/library/records/Recipe';
import type { RichTextNode } from '@/data/library/records/RichTextDocument';

interface SearchRecord {
  slug: string;
}

interface SearchIndex {
  search: (query: string) => FuseResult<SearchRecord>[];
}

/**
 * For these types only the direct children's `text` is read; deeper nesting inside them is not
 * followed.
 */
const HOLDS_TEXT = ['paragraph', 'heading', 'list_item'];

/** The texts of a story's body; lists of bullets are read through. */
export const extractTextFromMultipleTypes = (nodes: readonly RichTextNode[] = []): string[] =>
  nodes.flatMap(({ content = [], type }) => {
    // The empty array makes `flatMap` drop children without text, such as a line break.
    if (HOLDS_TEXT.includes(type)) return content.flatMap(({ text }) => text ?? []);
    if (type !== 'bullet_list') return [];
    // Goes through each item's own nodes, so a list of two items holding the paragraphs 'a' and
    // 'b' gives ['a', 'b'], and a bullet list inside an item is read as well.
    return content.flatMap((item) => extractTextFromMultipleTypes(item.content));
  });

/** Made at the first search: reading all content takes a moment. */
function indexOf<Source, Record extends SearchRecord>(
  sources: Readonly<{ [slug: string]: Source }>,
  toRecord: (source: Source) => Record,
  weights: { [Key in Exclude<keyof Record & string, 'slug'>]: number },
): SearchIndex {
  // `includeScore` is what makes the merged order possible: without it every hit would count as 1
  // in `combinedSearch`. The type of `weights` demands a number for each field but `slug`, which
  // is carried along for the result and not searched.
  const options: IFuseOptions<Record> = {
    includeScore: true,
    threshold: 0.4,
    keys: Object.entries<number>(weights).map(([name, weight]) => ({ name, weight })),
  };
  let fuse: Fuse<Record> | undefined;
  return {
    search(query) {
      // Built once and then kept, so content added to `sources` after the first search would not
      // be found.
      fuse ??= new Fuse(Object.values(sources).map(toRecord), options);
      return fuse.search(query);
    },
  };
}

/**
 * `terms` is the same for every recipe and has the highest weight, so a general word like 'food'
 * can match them all. Directions with an empty body are dropped before joining.
 */
export const recipeSearch = indexOf(
  recipes,
  ({ content, slug }: Recipe) => ({
    slug,
    title: content.title,
    ingredients: content.components.flatMap((part) => part.ingredients.map(({ name }) => name)),
    directions: content.components
      .flatMap((part) => part.directions.flatMap(({ body }) => body || []))
      .join(' '),
    author: content.author ? content.author.name : '',
    mealType: content.meal_type,
    terms: ['recipe', 'food', 'cook', 'meal'],
  }),
  { title: 2, ingredients: 1.5, directions: 0.5, author: 0.5, mealType: 0.5, terms: 3 },
);

export const postSearch = indexOf(
  posts,
  (post: BlogPost) => ({
    slug: post.slug,
    title: post.title,
    description: post.description,
    categories: post.categories.map(({ category_name }) => category_name),
    articleTypes: post.article_types.map(({ type_name }) => type_name),
    keywords: post.tags.map(({ tag_name }) => tag_name),
    biomarker: post.biomarker ?? '',
    highlights: post.article_highlights,
    bodyText: post.body_text,
    people: [...post.authors, ...post.reviewers].map(({ author_name }) => author_name),
    terms: ['blog', 'article', 'post'],
  }),
  {
    title: 2,
    description: 1,
    categories: 1,
    articleTypes: 0.8,
    keywords: 0.7,
    biomarker: 1.5,
    highlights: 0.6,
    bodyText: 0.3,
    people: 0.5,
    terms: 3,
  },
);

/**
 * The slug is given a second time as `words` to make it searchable.
 */
export const storySearch = indexOf(
  storyMap,
  ({ content, name, slug }: LearnArticle) => ({
    slug,
    title: name,
    content: extractTextFromMultipleTypes(content.body.content),
    words: slug,
  }),
  { title: 2, content: 0.5, words: 0.5 },
);

/** Finds recipes, posts and stories, the best first. */
export const combinedSearch = (query: string): string[] =>
  [recipeSearch, postSearch, storySearch]
    .flatMap((index) => index.search(query))
    .toSorted((one, other) => (one.score ?? 1) - (other.score ?? 1))
    .map(({ item }) => item.slug);
