/*
 * Types the recipes that the CMS sends: a story envelope around `RecipeContent`, whose components
 * each carry their own ingredients and directions. They describe the data without checking it, so
 * a changed field shows up only where it is used.
 */
import type { RichTextDocument } from './RichTextDocument';
import type { ContentVideoBlock, StoryblokAsset, StoryblokLink, StoryblokStory } from './StoryblokStory';

export type RecipeMealType =
  | 'Breakfast'
  | 'Lunch'
  | 'Dinner'
  | 'Snack'
  | 'Side'
  | 'Beverage'
  | 'Dessert'
  | 'Condiment';

/**
 * `getLearnAuthor` keeps such a story as JSON on the phone, so older copies can outlive a change
 * of this shape.
 */
export type ContentAuthor = StoryblokStory<{ _uid: string; name: string; component: string }>;

export type GuideProfile = StoryblokStory<{
  _uid: string;
  component: 'guide-profile';
  name: string;
  bio: string;
  avatar_image: StoryblokAsset;
  profile_image: StoryblokAsset;
  instagram_url: string;
  tiktok_url: string;
  website_url: string;
}>;

export interface RecipeComponentBlock {
  _uid: string;
  name: string;
  component: 'recipe-component';
  directions: readonly { _uid: string; body: string; component: 'recipe-directions-step' }[];
  ingredients: readonly { _uid: string; name: string; amount: string; component: 'recipe-ingredient' }[];
}

export interface RecipeContent {
  _uid: string;
  title: string;
  yield: string;
  /**
   * Not the same field as `credit` below: the keys differ in case.
   */
  Credit: RichTextDocument;
  /**
   * Compare with the empty string before reading `content`; the same goes for `guide_profile`.
   */
  author: ContentAuthor | '';
  credit: RichTextDocument;
  images: readonly StoryblokAsset[];
  videos: readonly ContentVideoBlock[];
  component: 'recipe';
  meal_type: RecipeMealType;
  share_url: StoryblokLink;
  components: readonly RecipeComponentBlock[];
  /** The score that the meal is likely to get, from 1 to 10, or empty. */
  zone_score: string;
  guide_profile: GuideProfile | '';
  why_we_love_it: string;
  preparation_instructions: string;
}

export type Recipe = StoryblokStory<RecipeContent>;
