/*
 * Represents the article on spreading protein over the day as static typed content, moving from
 * amounts per meal to daily totals and then to examples.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Daily amounts scale with body weight: at 70 kilos, 0.8 grams gives 56, 1.0 to 1.2 gives 70 to
 * 84, and 1.6 gives 112. Keep the kidney disease exception, since it limits those higher figures.
 */
export const proteinThroughTheDay: PostSource = {
  slug: 'protein-through-the-day',
  title: 'Spread your protein',
  category: 'Nutrition',
  tags: ['Protein', 'Muscle', 'Aging', 'Meal planning'],
  published: '2023-05-25',
  description: 'Three portions of thirty beat one portion of ninety.',
  text: `
Most of us eat protein upside down: ten grams at breakfast, twenty at lunch and a large piece of meat at night. Muscle is built around the clock, though, and each meal needs enough to start the work. For younger adults about 20 grams seem to do it, past sixty rather 30 to 40.

The daily minimum is 0.8 grams for every kilo you weigh. Many experts now suggest 1.0 to 1.2 for older people, and up to 1.6 for those who lift weights or lose weight, so that they lose fat and not strength.

What 30 grams look like: a cup of cottage cheese. A chicken breast the size of your palm. Three eggs with a cup of Greek yogurt, or half a block of tofu with a handful of edamame.

With kidney disease the right amount can be much lower. Ask first. Otherwise, begin at breakfast, where the gap is widest.
`,
};
