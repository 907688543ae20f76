/*
 * Judges a food by fixed thresholds on its macros and names the ingredients that speak for each
 * attribute found. Nothing is stored: the result follows from the input alone.
 */
import { createHash } from 'node:crypto';

import type { Resolvers } from '../types';

type Amounts = Record<string, number | null | undefined>;

interface Attribute {
  displayName: string;
  explainer: string;
  holds: (amounts: Amounts) => boolean;
  /** Words by which an ingredient adds to it. */
  ingredients?: RegExp;
}

/**
 * A missing amount counts as 0, so it cannot reach a minimum such as 10 of protein.
 */
const of = (amount?: number | null) => amount ?? 0;

/**
 * The patterns have no g flag on purpose of reuse: with it, test would remember its position
 * between names and skip matches.
 */
const ATTRIBUTES: Attribute[] = [
  {
    displayName: 'High in protein',
    explainer: 'Protein keeps you full and slows the rise of your glucose.',
    holds: ({ protein }) => of(protein) >= 10,
  },
  {
    displayName: 'Rich in fiber',
    explainer: 'Fiber slows down how fast carbs reach your blood.',
    holds: ({ fiber }) => of(fiber) >= 4,
    ingredients: /whole|bran|oat|bean|lentil|chia|flax/i,
  },
  {
    displayName: 'Added sugar',
    explainer: 'Added sugar raises your glucose quickly.',
    holds: ({ sugarAdded }) => of(sugarAdded) > 0,
    ingredients: /sugar|syrup|honey|dextrose/i,
  },
  {
    displayName: 'High in saturated fat',
    explainer: 'A diet low in saturated fat is good for your heart.',
    holds: ({ saturatedFat }) => of(saturatedFat) >= 4,
    ingredients: /butter|cream|palm|coconut/i,
  },
  {
    displayName: 'Low in carbs',
    explainer: 'Few carbs raise your glucose only a little.',
    // Does not use the fallback to 0, since unknown carbs would then pass as low.
    holds: ({ carbs }) => typeof carbs === 'number' && carbs < 5,
  },
];

export const foodEvaluation: Resolvers = {
  Mutation: {
    // The id is a hash of the input as JSON, so the same input gets the same id again. An
    // attribute without a pattern gets an empty list of ingredients.
    getCalculatedAttributesForFood: (_, { input }) => ({
      foodEvaluationId: createHash('sha1').update(JSON.stringify(input)).digest('hex'),
      attributes: ATTRIBUTES.filter(({ holds }) => holds(input.macros ?? {})).map(
        ({ displayName, explainer, ingredients }) => ({
          displayName,
          explainer,
          sourceIngredients: input.orderedIngredients.filter((name) => ingredients?.test(name)),
        }),
      ),
    }),
  },
};
