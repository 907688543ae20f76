import { differenceWithin } from './differenceWithin';
import type { InstantSearchHit } from './NutritionixFood';

const STRONG_BRAND = 0.1;
const SAME = 100;

/** Lower case, and only letters, digits and white space. */
const normalize = (text: string) => text.toLowerCase().replace(/[^a-z\d\s]/g, '');

interface Query {
  text: string;
  words: string[];
}

interface Ranked {
  hit: InstantSearchHit;
  score: number;
  tier: number;
  index: number;
}

/** What a hit's names earn for the query, and how many of its words they hold. */
function scoreOf(names: string[], { text, words }: Query) {
  if (names.includes(text)) return { isSame: true, score: SAME, matched: 0 };
  const earned = words.map((word) => {
    if (names.includes(word)) return 30;
    return names.some((name) => name.includes(word)) ? 10 : 0;
  });
  const whole = names[0]?.includes(text) ? 50 : 0;
  return {
    isSame: false,
    score: earned.reduce<number>((sum, points) => sum + points, whole),
    matched: earned.filter(Boolean).length,
  };
}

function tierOf(score: number, tierOfSame: number): number {
  if (score >= SAME) return tierOfSame;
  return score > 1 ? 3 : 4;
}

/** The brands that the query names, give or take a typing error. */
function findStrongBrands(branded: readonly InstantSearchHit[], query: string): Set<string> {
  const brands = new Set(branded.map(({ brand_name: brand }) => normalize(brand ?? '')).filter(Boolean));
  return new Set([...brands].filter((brand) => differenceWithin(brand, query) < STRONG_BRAND));
}

function withoutRepeatedTags(common: readonly InstantSearchHit[]): InstantSearchHit[] {
  const seen = new Set<unknown>();
  return common.filter(({ tag_id: tag }) => !seen.has(tag) && seen.add(tag));
}

/** Foods in general and products in one list, best first. Products of a brand that the query names come early. */
export function rankFoodItems(
  common: readonly InstantSearchHit[],
  branded: readonly InstantSearchHit[],
  typed: string,
): InstantSearchHit[] {
  const text = normalize(typed.trim());
  const query = { text, words: text.split(/\s+/) };
  const strongBrands = findStrongBrands(branded, normalize(typed));

  const rankCommon = (hit: InstantSearchHit, index: number): Ranked => {
    const { score } = scoreOf([normalize(hit.food_name)], query);
    return { hit, index, score, tier: tierOf(score, 1) };
  };
  const rankBranded = (hit: InstantSearchHit, index: number): Ranked => {
    const brand = normalize(hit.brand_name ?? '');
    const name = normalize(hit.food_name);
    const { isSame, matched, score } = scoreOf(brand ? [name, brand] : [name], query);
    const isPreferred = !isSame && strongBrands.has(brand);
    const total = isPreferred ? score + 20 + matched : score;
    return { hit, index, score: total, tier: tierOf(total, 2) };
  };
  return [...withoutRepeatedTags(common).map(rankCommon), ...branded.map(rankBranded)]
    .sort((a, b) => a.tier - b.tier || b.score - a.score || a.index - b.index)
    .map(({ hit }) => hit);
}

/** The food of that name, else the first. */
export const chooseNutritionixFoodForName = <Food extends { food_name: string }>(
  foods: readonly Food[],
  name: string,
): Food | undefined =>
  foods.find(({ food_name: foodName }) => normalize(foodName) === normalize(name)) ?? foods[0];
