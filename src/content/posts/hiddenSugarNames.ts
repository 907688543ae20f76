import type { PostSource } from '@/content/writing/postsOf';

export const hiddenSugarNames: PostSource = {
  slug: 'hidden-sugar-names',
  title: 'Sixty names for sugar',
  category: 'Nutrition',
  published: '2025-02-11',
  minutes: 3,
  description: 'How to find what a label hides.',
  text: 'Words that end in -ose, syrups of every kind, juice concentrate, malt, nectar and honey all count as added sugar. Makers use several of them so that none comes first in the list. Look at the line "added sugars" instead. Under five grams a serving is a good rule for foods that are not dessert.',
};
