/*
 * Holds the mushroom article as static data, going from flavor through vitamin D to a cooking
 * method, and ending on a safety warning.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The cooking steps depend on their order: dry pan first, then oil, garlic and salt once the water
 * has gone. Salt moved to the front would contradict the sentence after it. Keep the wild mushroom
 * warning when shortening.
 */
export const mushroomsAndUmami: PostSource = {
  slug: 'mushrooms-and-umami',
  title: 'Mushrooms, the other meat',
  category: 'Foods',
  tags: ['Vegetables', 'Cooking', 'Plant-based'],
  published: '2022-05-30',
  description: 'They brown like steak, and a pound of them has no more carbs than a slice of bread.',
  text: `
Mushrooms are full of glutamate, the taste that the Japanese call umami and that makes a sauce feel complete. That is why you can replace half of the ground beef in a bolognese or a burger with finely chopped mushrooms, and most guests will not notice. The dish loses fat and gains fiber and potassium.

They are also one of the few foods that can make vitamin D. Lay them outside in the midday sun for half an hour, with the gills up, before you cook them. It really works, though not behind glass.

For flavor, be patient. Put them dry into a hot, wide pan and leave them alone until the water has gone and the edges are brown. Only then add oil, garlic and salt. Salt at the start draws out water, and they boil in it.

Never eat a wild one that an expert has not seen.
`,
};
