import type { PostSource } from '@/content/writing/postsOf';

export const insulinResistanceInPlainWords: PostSource = {
  slug: 'insulin-resistance-in-plain-words',
  title: 'Insulin resistance in plain words',
  category: 'Metabolic Health',
  published: '2025-10-21',
  minutes: 5,
  description: 'What it is, how it begins, and why it can be turned around.',
  text: 'Insulin is the key that lets glucose into your cells. When cells are full and inflamed they stop answering, and the body makes more keys. For years nothing shows in a usual test. Waist size, triglycerides, fasting insulin and the height of your rises after meals tell more. Muscle work, sleep and fiber make cells listen again, often within weeks.',
};
