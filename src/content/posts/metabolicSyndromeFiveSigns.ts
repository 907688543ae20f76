/*
 * Supplies the article on metabolic syndrome as one constant object, with the body held as a
 * single multi-line string; nothing executes beyond building it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The text lists five signs and sets the threshold at three, and title, slug and description
 * repeat those numbers, so an edit to the list must reach them too. A man with a 41-inch waist and
 * triglycerides of 150 counts two, one short.
 */
export const metabolicSyndromeFiveSigns: PostSource = {
  slug: 'metabolic-syndrome-five-signs',
  title: 'Five signs that belong together',
  category: 'Metabolic Health',
  tags: ['Risk', 'Blood pressure', 'Cholesterol'],
  published: '2022-11-07',
  description: 'Each one alone is easy to overlook. Three of them have a name.',
  text: `
Metabolic syndrome means that at least three of these are true:

- Waist over 40 inches in men, 35 in women. For people of Asian descent, a few inches less.
- Triglycerides of 150 or more.
- HDL below 40 in men, 50 in women.
- Blood pressure of 130 or more above, or 85 or more below.
- Fasting glucose of 100 or more.

Medicine for any of them counts as a yes. About one American adult in three has the syndrome. It doubles the risk of heart disease and makes diabetes about five times as likely.

The five have a common root, insulin that works badly. That is bad news and good news, because you need not fight on five fronts. Whoever loses five to ten percent of their weight and walks every day usually sees all five move.

Count yours with the last results in your hand. If you are at two, you are early, and early is when it is easy.
`,
};
