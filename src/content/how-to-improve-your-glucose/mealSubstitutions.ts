/*
 * Article data for the glucose section: everyday foods paired with swaps that usually bring fewer
 * or slower carbs.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The closing warning belongs with the list: eating fewer carbs on an unchanged dose of insulin or
 * similar pills can bring a low.
 */
export const mealSubstitutions: ArticleSource = {
  slug: 'meal-substitutions',
  title: 'Small swaps, the same plate',
  published: '2023-10-03',
  screens: ['MY-DATA-SPIKE_COUNT'],
  text: `
The best change is the one that you hardly notice.

- White rice: half rice, half cauliflower rice, or lentils
- Pasta: pasta of chickpeas, or half pasta and half zucchini
- Mashed potatoes: mashed cauliflower with some olive oil
- A wrap: a large leaf of lettuce, or a whole grain one
- Sweet drinks: sparkling water with lemon

Log both versions and let your own glucose tell which swap is worth it. With insulin or pills that cause lows, ask your doctor first: the same dose can be too much for fewer carbs.
`,
};
