/*
 * Contains the article comparing whole apple, purée and juice, three forms with equal sugar and
 * different effects.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The comparison rests on the sugar being the same each time, so the difference comes from
 * chewing, skin and pectin. The accented letter in the body is a non-ASCII character, so saving
 * the source in an encoding other than UTF-8 would garble it.
 */
export const anAppleAndItsSkin: PostSource = {
  slug: 'an-apple-and-its-skin',
  title: 'An apple, its sauce and its juice',
  category: 'Foods',
  tags: ['Fruit', 'Fiber', 'Drinks'],
  published: '2022-02-17',
  description: 'Three foods from one tree, and your body can tell them apart.',
  text: `
In a classic experiment from the 1970s, volunteers ate apples whole, as a purée, or as juice, each time with the same amount of sugar. The juice went down eleven times faster than the fruit and left them hungrier. After it, their insulin shot up and their glucose then dropped below where it had begun.

Nothing was added to the juice. What it lacked was the apple: the chewing, the skin and the pectin that turns to gel in the stomach.

An apple has about 19 grams of sugar and 4 grams of fiber, a good part of it in the peel. Wash it and leave it on. If an apple by itself wakes your appetite, as it does for some, eat it after lunch instead of between meals, or with a slice of cheddar. And when a child asks for juice, offer the fruit and a glass of water first.
`,
};
