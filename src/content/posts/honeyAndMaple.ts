/*
 * Supplies the article comparing honey, maple and agave syrup with white sugar, as static content.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The comparison is by volume: 17 grams being a third more puts a tablespoon of white sugar near
 * 13. By weight the result would differ, since honey also contains water. The rule for babies has
 * a separate reason, spores, so it holds however small the amount.
 */
export const honeyAndMaple: PostSource = {
  slug: 'honey-and-maple',
  title: 'Is honey better than sugar?',
  category: 'Foods',
  tags: ['Sweeteners', 'Sugar', 'Labels', 'Maple syrup', 'Agave'],
  published: '2024-08-13',
  description: 'Bees make it, trees bleed it, and your sensor does not care.',
  text: `
Honey and maple syrup have traces of minerals and plant compounds, and a taste that white sugar lacks. Past that, they are sugar with some water. A tablespoon of honey has 17 grams of it, a third more than a tablespoon of white sugar, because honey is heavier.

Agave syrup is the odd cousin. It is mostly fructose, so glucose barely moves after it. That looks like good news on your line. But the fructose goes to the liver, which turns a surplus into fat, and no glucose sensor will tell you.

The useful difference is flavor. Since honey tastes of more, you may need less: half a teaspoon on yogurt, added last and on top, where the tongue meets it first. And one firm rule: no honey at all for babies before their first birthday. It can carry spores that are dangerous to them.
`,
};
