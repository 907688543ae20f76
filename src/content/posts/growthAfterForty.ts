/*
 * Holds one article about keeping muscle as hormone levels fall with age, written as a constant
 * object that other modules can import.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The body is a template literal, so its line breaks belong to the value: it begins and ends with
 * a newline, and blank lines part the four paragraphs. Joining lines in an editor would therefore
 * change the content and not just the layout.
 */
export const growthAfterForty: PostSource = {
  slug: 'growth-after-forty',
  title: 'Hormones and muscle after forty',
  category: 'Hormones',
  tags: ['Muscle', 'Aging', 'Strength'],
  published: '2023-10-02',
  description: 'Less of everything, and still enough to work with.',
  text: `
From the fourth decade on, growth hormone, testosterone and, in women, estrogen decline. Muscle answers less to a meal or a workout than it did. Researchers call it anabolic resistance. You call it "I used to do nothing and look better".

The remedy is a louder signal. For the muscle, that means weights which are hard at the eighth repetition. For the kitchen it means 30 grams or more of protein in a meal, with foods rich in leucine: dairy, eggs, fish, soy, meat.

It works amazingly late. In a famous study from Boston, people around ninety lifted weights for eight weeks. Their legs became more than twice as strong, and two of them no longer needed their canes.

Growth hormone from the internet does add mass, mostly water. It also raises glucose and makes joints hurt. Creatine, 3 to 5 grams a day, is cheap and has decades of data, and it helps a bit if you train. If your kidneys are ill, ask first.
`,
};
