import type {
  ContentAuthor,
  Recipe,
  RecipeComponentBlock,
  RecipeMealType,
} from '@/data/library/records/Recipe';
import type { ContentCollectionIndex } from '@/data/library/records/StoryblokStory';
import { configuration } from '@/platform/configuration';

import { cmsAsset, cmsLink, cmsVideo } from './cmsFiles';
import { derivedUuid } from './derivedId';
import { guides } from './guides';
import { onDemand } from './onDemand';
import { richText } from './richText';
import { storyEnvelope } from './storyEnvelope';

interface RecipePart {
  /** Shown where a recipe has more than one part. */
  name?: string;
  ingredients: readonly (readonly [amount: string, name: string])[];
  steps: readonly string[];
}

/** A recipe as it is written. */
export interface RecipeSource {
  slug: string;
  uuid: string;
  title: string;
  mealType: RecipeMealType;
  /** ISO 8601. Lists leave it out until then. */
  published: string;
  parts: readonly RecipePart[];
  zoneScore?: string;
  yields?: string;
  author?: string;
  /** Who presents it, with a page of their own. */
  guide?: keyof typeof guides;
  whyWeLoveIt?: string;
  preparation?: string;
  tags?: readonly string[];
  film?: string;
  /** A partner's site has the recipe too, or the whole of it. */
  hasOutsidePage?: boolean;
}

const authors = new Map<string, ContentAuthor>();

/** The author's story, the same one in every recipe. */
function authorOf(name: string): ContentAuthor {
  const known = authors.get(name);
  if (known) return known;
  const story = storyEnvelope({
    folder: 'learn-authors',
    slug: name.toLowerCase().replaceAll(' ', '-'),
    name,
    published: '2024-01-01',
    content: { _uid: derivedUuid(`author ${name}`), name, component: 'author' },
  });
  const author = { ...story, _stopResolving: true };
  authors.set(name, author);
  return author;
}

function blockOf(id: string, { ingredients, name = '', steps }: RecipePart): RecipeComponentBlock {
  const ownUid = derivedUuid(id);
  // A phone takes long to derive more than a thousand ids, so those within a part are counted on from its own.
  const uid = (first: number, index: number) => ownUid.slice(0, -3) + (first + index).toString(16);
  return {
    _uid: ownUid,
    name,
    component: 'recipe-component',
    directions: steps.map((body, index) => ({
      _uid: uid(0x100, index),
      body,
      component: 'recipe-directions-step',
    })),
    ingredients: ingredients.map(([amount, food], index) => ({
      _uid: uid(0x200, index),
      name: food,
      amount,
      component: 'recipe-ingredient',
    })),
  };
}

function toRecord(source: RecipeSource): Recipe {
  const { author, film, guide, parts, published, slug, tags, title, uuid } = source;
  const noText = richText('');
  return storyEnvelope({
    folder: 'recipes',
    slug,
    uuid,
    name: title,
    published,
    tags,
    content: {
      _uid: derivedUuid(`content ${slug}`),
      title,
      yield: source.yields ?? '',
      Credit: noText,
      author: author ? authorOf(author) : '',
      credit: noText,
      images: [cmsAsset(`recipe-${slug}.jpg`)],
      videos: film ? [cmsVideo(film)] : [],
      component: 'recipe',
      meal_type: source.mealType,
      share_url: source.hasOutsidePage
        ? cmsLink(`${configuration.PARTNER_RECIPES_URL ?? ''}/${slug}`)
        : cmsLink(),
      components: parts.map((part, index) => blockOf(`part ${index} ${slug}`, part)),
      zone_score: source.zoneScore ?? '',
      guide_profile: guide ? guides[guide] : '',
      why_we_love_it: source.whyWeLoveIt ?? '',
      preparation_instructions: source.preparation ?? '',
    },
  });
}

/** Recipes by their slugs, in the order in which they are given. */
export const recipesOf = (sources: readonly RecipeSource[]): ContentCollectionIndex<Recipe> =>
  onDemand(sources, toRecord);
