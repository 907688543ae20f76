import type { PostSource } from '@/content/writing/postsOf';

export const ferritinAndEnergy: PostSource = {
  slug: 'ferritin-and-energy',
  title: 'Ferritin: when tiredness has a number',
  category: 'Lab Tests',
  published: '2025-09-23',
  minutes: 4,
  description: 'What your iron stores say about your energy.',
  text: 'Ferritin tells how much iron you have in store. Low values can make you tired and breathless long before you are anemic. High values can come from inflammation as well as from too much iron, so they are read together with hs-CRP and liver markers. Do not take iron on a guess: ask for a test, and for its cause.',
};
