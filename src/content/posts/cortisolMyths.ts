/*
 * Gives the cortisol post its metadata and its Markdown body in one typed literal.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The category holds a bare ampersand, not an HTML entity, so code comparing it must use exactly
 * the same characters. The body rejects one popular diagnosis but names two real diseases straight
 * after it; without them, and the same-day advice for fainting or vomiting, readers could take
 * every complaint for a myth.
 */
export const cortisolMyths: PostSource = {
  slug: 'cortisol-myths',
  title: 'Cortisol: neither villain nor diagnosis',
  category: 'Sleep & Stress',
  tags: ['Hormones', 'Stress', 'Science'],
  published: '2024-03-18',
  description: 'Without it you would not get out of bed. The internet forgets to mention that.',
  text: `
Cortisol wakes you in the morning, keeps blood pressure up and tells the liver to release glucose when you need it. It is highest half an hour after you wake up and lowest at midnight. That curve is healthy.

"Adrenal fatigue", on the other hand, is no known disease. A review of 58 studies found no proof that stress wears the glands out. There are two true ones, both rare: too little cortisol, with weight loss, dark skin and fainting, and too much, with purple stretch marks, a round face and thin arms. A doctor can test for them, and should do so the same day if you faint or cannot stop vomiting.

What most of us have is a normal gland and a busy life. Lowering the demand helps more than any powder sold against a "cortisol belly". Sleep, daylight, friends and an end to the working day are on the list. So is not measuring everything.
`,
};
