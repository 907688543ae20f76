/*
 * Builds the post that sorts sweeteners into groups and then discusses long-term doubts and a
 * sensible use.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The six bold names come in three pairs: from plants, from a factory, and those that add bulk for
 * baking. A new entry belongs in the pair whose reason fits it, because the explanation is given
 * once per pair. The description picks one name from each pair, so it mirrors this grouping.
 */
export const sweetenersSorted: PostSource = {
  slug: 'sweeteners-sorted',
  title: 'Sweeteners, sorted',
  category: 'Nutrition',
  tags: ['Sweeteners', 'Sugar', 'Labels'],
  published: '2023-08-30',
  description: 'Stevia, sucralose, erythritol: what each does, and what nobody knows yet.',
  text: `
None of the common ones raises glucose directly. **Stevia** and **monk fruit** come from plants and can taste of licorice. **Sucralose** and **aspartame** are made in a factory and far sweeter than sugar, so a trace is enough. **Erythritol** and **xylitol** bring bulk for baking. Too much of them upsets the stomach, and xylitol is deadly for dogs.

Are they harmless? In short trials, people who replace sugar with them lose a little weight. Over many years, heavy users have more heart disease, perhaps because those at risk choose diet drinks. In one study, some sweeteners changed gut bacteria and glucose in some people and not in others. The World Health Organization advises against them as a way to control weight.

A fair use: as a bridge. Go from soda to diet soda, and from there to water with lemon. The aim is a tongue that needs less sweetness of any kind.
`,
};
