/*
 * Compares kinds of milk by their effect on glucose, written as a content object that the compiler
 * checks against its annotated type.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The carb and protein figures are per cup, and the comparison rests on that: 15 to 20 grams of
 * carbs with little protein for oat, 12 grams with 8 of protein for cow's milk. A figure per 100
 * milliliters would not fit beside them.
 */
export const whichMilk: PostSource = {
  slug: 'which-milk',
  title: 'Which milk for your coffee?',
  category: 'Foods',
  tags: ['Dairy', 'Drinks', 'Plant milk', 'Oat milk', 'Soy milk'],
  published: '2022-06-21',
  description: 'Oat foams best. It is also the one that your sensor notices.',
  text: `
To make oats drinkable, enzymes cut their starch into malt sugar. A cup of oat milk has 15 to 20 grams of carbs, and since little fiber or protein is left, they arrive fast. A splash in an espresso does nothing. A large latte, on an empty stomach, is a bowl of sweet porridge without the porridge.

Cow's milk has 12 grams of milk sugar a cup, but also 8 grams of protein that slow it. Unsweetened soy milk comes nearest to that protein, with only a few grams of carbs. Almond and coconut drinks are mostly water: nearly no carbs, and nearly nothing else.

For small children only fortified soy milk can stand in for cow's milk, and babies need breast milk or formula.

Whatever you pour, look for two words on the carton: "unsweetened" and "calcium added". And if oat milk is your one joy of the morning, have it with your eggs, not an hour before them.
`,
};
