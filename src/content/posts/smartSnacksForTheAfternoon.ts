import type { PostSource } from '@/content/writing/postsOf';

export const smartSnacksForTheAfternoon: PostSource = {
  slug: 'smart-snacks-for-the-afternoon',
  title: 'Smart snacks for the afternoon slump',
  category: 'Nutrition',
  published: '2025-07-15',
  minutes: 3,
  description: 'Ten ideas that hold you until dinner.',
  text: 'The slump at four often follows a lunch of quick carbs. Cheese with an apple, hummus with peppers, a handful of almonds, cottage cheese with tomatoes, edamame, a boiled egg, olives, turkey rolls, plain yogurt with walnuts or dark chocolate with hazelnuts will carry you further than a bar. If you are not hungry but tired, try ten minutes outside first.',
};
