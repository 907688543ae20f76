/*
 * Lists ten savory breakfasts in an article object, with the reasons for them and a caution after
 * the list.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The numbers are typed by hand inside the string, so adding or removing an item means renumbering
 * and changing the ten in the title and the closing advice. The pregnancy note covers items 3 and
 * 10, the salmon and the turkey, and has to follow if those dishes change.
 */
export const breakfastIdeasSavory: PostSource = {
  slug: 'breakfast-ideas-savory',
  title: 'Ten savory breakfasts',
  category: 'Nutrition',
  tags: ['Breakfast', 'Protein', 'Cooking', 'Eggs'],
  published: '2024-10-22',
  description: 'For all who are not awake enough for decisions.',
  text: `
1. Two eggs on leftover vegetables, from one pan.
2. Cottage cheese with tomatoes, pepper and olive oil.
3. Smoked salmon on rye, with cucumber.
4. Yesterday's soup. Half of the world does this.
5. Tofu scrambled with turmeric and spinach.
6. Black beans, salsa and a fried egg in a corn tortilla.
7. Greek yogurt with cucumber, dill and walnuts.
8. Hummus on toast, with a boiled egg on top.
9. Savory oats: cooked in broth, with mushrooms and Parmesan.
10. Turkey rolled around avocado, for the bus.

Why savory? A sweet breakfast tends to send glucose up and then down, and the way down is when you look for a snack. After eggs or yogurt the morning is long and quiet.

In pregnancy, leave out cold smoked salmon and sliced turkey: they can carry listeria.

Pick two of the ten and alternate them for a week. A breakfast needs no variety, lunch can do that.
`,
};
