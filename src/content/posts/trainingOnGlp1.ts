/*
 * Exposes an exercise post as a constant, pairing strength training with protein and ending on a
 * strength check that the reader can repeat without a scale.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The protein figure is per meal, not per day: three meals at 25 to 30 grams come to 75 to 90.
 * Keep the words "at each meal" next to it, because without them the amount reads as a daily total
 * about a third as large.
 */
export const trainingOnGlp1: PostSource = {
  slug: 'training-on-glp1',
  title: 'Keep your muscle on a GLP-1 medicine',
  category: 'Exercise',
  tags: ['GLP-1', 'Strength', 'Protein'],
  published: '2024-12-25',
  description: 'The scale counts pounds. It does not say of what.',
  text: `
When people lose weight quickly, by any method, a quarter or more of it can be lean tissue, part of which is muscle. GLP-1 medicines are no exception, and they add a difficulty: you are rarely hungry for the protein that would protect it.

Two habits make the difference. First, lift something heavy two or three times a week: legs, back, chest. That tells the body what it must keep. Second, eat protein before anything else on the plate, 25 to 30 grams at each meal. Yogurt, eggs, soft fish and shakes are easy on a slow stomach.

On days of nausea, a walk is enough. Train before the weekly shot or some days after it, whenever you feel best, and drink more than thirst tells you to, unless your doctor limits it.

Watch strength instead of weight. If you can stand up from a chair as often in half a minute as you could two months ago, you are losing the right thing.
`,
};
