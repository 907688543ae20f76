/*
 * Gives the article on plant-based eating as one typed object, whose body puts protein first and
 * then turns to the nutrients that need attention.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "Three things deserve attention" introduces B12, iron and omega-3 in that order, so a fourth
 * nutrient means changing the count. Beans replace the potato because the text counts them as
 * starch as well as protein.
 */
export const plantBasedAndSteady: PostSource = {
  slug: 'plant-based-and-steady',
  title: 'Plant-based and steady',
  category: 'Nutrition',
  tags: ['Plant-based', 'Protein', 'Carbs'],
  published: '2023-02-13',
  description: 'Without meat, starch easily takes over the plate. Here is how to stop it.',
  text: `
Plant eaters have less diabetes and lower cholesterol on average. Yet a line can get wilder in the first month, if what left with the chicken is replaced by more rice.

Choose the protein first, and build the meal around it: tofu, tempeh, edamame, lentils, seitan, soy yogurt. Beans count twice, since they are protein and starch in one, so take them instead of the potato and not beside it. Nuts and seeds fill the gaps.

Three things deserve attention. Vitamin B12 does not occur in plants, so you need a supplement or fortified food, always. Iron from beans is taken up better with something sour, like lemon or peppers, and worse with coffee or tea. And an algae oil replaces the omega-3 of fish.

Vegan cookies, by the way, are cookies.
`,
};
