/*
 * Supplies the article on desserts that raise glucose less, each paired with the one it replaces.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The last line names the Dessert recipes in words, without a link, so it has to be edited by hand
 * if that label changes.
 */
export const glucoseFriendlyDessertSwaps: ArticleSource = {
  slug: 'glucose-friendly-dessert-swaps',
  title: 'Desserts that treat you well',
  published: '2023-10-03',
  screens: ['MY-DATA-SPIKE_COUNT'],
  film: 'e6da49ce833b227133b8ec5277cc19cd961db292b693',
  hasPoster: true,
  text: `
You need not give up dessert. Choose one with less sugar and more to slow it down, and have it right after a meal rather than by itself.

- Berries with whipped cream or thick yogurt in place of cake
- Two squares of dark chocolate with almonds in place of a candy bar
- A baked apple with cinnamon and walnuts in place of apple pie
- Chia pudding with cocoa in place of ice cream

Find more in the recipes of the library, under Dessert.
`,
};
