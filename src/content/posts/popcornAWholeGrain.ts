/*
 * Records the popcorn article as a typed object, setting the plain grain against cinema and
 * caramel versions before it explains how to make it at home.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The figures belong to three cups: about 100 calories is some 33 per cup, and 19 grams of carbs
 * less nearly 4 of fiber leaves about 15. The choking warning for children under four closes the
 * last paragraph and should stay.
 */
export const popcornAWholeGrain: PostSource = {
  slug: 'popcorn-a-whole-grain',
  title: 'Popcorn is a whole grain',
  category: 'Foods',
  tags: ['Snacks', 'Fiber', 'Whole grains'],
  published: '2023-02-28',
  description: 'Air-popped at home it beats most crackers. At the cinema it is another matter.',
  text: `
Three cups of plain popcorn have about 100 calories, 19 grams of carbs and nearly 4 grams of fiber. It is one of the few snacks that come as a big bowl, and that counts: your eyes help to decide when you have had enough.

The kernel is a whole grain, hull and all. What we do to it afterwards decides the rest. A large tub at the cinema can reach a thousand calories, mostly from oil, and half a day’s salt. Caramel corn is candy.

At home, use an air popper, or a large pot with a lid: a spoon of oil, a quarter cup of kernels, medium heat, and shake it until the pops are two seconds apart. Smoked paprika or nutritional yeast makes it taste like something you paid for. Some people's glucose still jumps at it, so have a few nuts beside it and look. Popcorn is not for children under four, who can choke on it.
`,
};
