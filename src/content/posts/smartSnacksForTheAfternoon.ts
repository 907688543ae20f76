/*
 * Collects afternoon snack ideas in a post whose text contains a numbered Markdown list between
 * two short pieces of advice.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The ten in the description must equal the last list number. Markdown counts on from the first
 * item, so a wrong number in the middle may not show on the page, while the description would
 * still be off.
 */
export const smartSnacksForTheAfternoon: PostSource = {
  slug: 'smart-snacks-for-the-afternoon',
  title: 'Smart snacks for the afternoon slump',
  category: 'Nutrition',
  tags: ['Snacks', 'Energy', 'Work'],
  published: '2025-07-15',
  description: 'Ten ideas that hold you until dinner.',
  text: `
First find out what the slump is. If you are tired and not hungry, go outside for ten minutes. It is free, and it often works better than a bar.

If you are hungry, take one of these. They need a drawer or a small fridge, and no cook:

1. An apple with cheese.
2. Hummus with red peppers.
3. A handful of almonds.
4. Cottage cheese with tomatoes.
5. Edamame with salt.
6. A boiled egg.
7. Olives and a few crackers with seeds.
8. Turkey rolled around cucumber, though not in pregnancy: cold cuts can carry listeria.
9. Plain yogurt with walnuts.
10. Two squares of dark chocolate with hazelnuts.

All of them have protein, fat or fiber, and most have two of the three. They make hardly a wave on your line, and dinner finds you in a good mood.
`,
};
