/*
 * Publishes the date fruit post as an importable value without any functions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The figures build on one date: 16 grams of sugar equal four cubes of 4 grams. A ball made of
 * four or five dates thus holds 64 to 80 grams, which is why the text separates whole fruit from
 * paste although the ingredient is the same.
 */
export const datesAsMedicine: PostSource = {
  slug: 'dates-as-medicine',
  title: 'Are dates better than sugar?',
  category: 'Foods',
  tags: ['Fruit', 'Sweeteners', 'Snacks'],
  published: '2023-05-04',
  description: 'They are sweeter than candy and still a fruit. Both things are true.',
  text: `
A single large Medjool date has about 16 grams of sugar, as much as four sugar cubes. It also has 1.5 grams of fiber, some potassium and a chewy skin that slows you down. Trials in people with diabetes found, to the surprise of many, that one to three dates a day did not worsen long-term glucose.

The trouble starts in the recipe book. "No added sugar" balls and bars often hold four or five dates apiece, ground to a paste. Once blended, the fiber no longer holds anything back, and the snack acts like what it is: a very sweet one.

Eat dates as a date, then. Split one, take out the stone, and fill it with almond butter and a pinch of salt. One feels like dessert. If you want two, wait five minutes, and see whether you still do.
`,
};
