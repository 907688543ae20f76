/*
 * Supplies one article as a plain object: metadata fields plus a body string that explains insulin
 * resistance through a single picture. The import is type-only, so it disappears on compilation
 * and the module just builds its constant.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The picture of the door runs through the whole body: the knocking is insulin, the music is the
 * cells' resistance, and the last paragraph opens the door again. Rewording one paragraph alone
 * leaves the others without their meaning.
 */
export const insulinResistanceInPlainWords: PostSource = {
  slug: 'insulin-resistance-in-plain-words',
  title: 'Insulin resistance in plain words',
  category: 'Metabolic Health',
  tags: ['Insulin', 'Prediabetes', 'Basics'],
  published: '2025-10-21',
  description: 'What it is, how it begins, and why it can be turned around.',
  text: `
Imagine someone who knocks on your door every ten minutes. At first you open. After a month you turn up the music, and they knock louder.

Insulin knocks so that glucose can come in. When there is too much to store for too long, cells stop answering, and the pancreas sends more insulin. For years that is enough, and a usual test shows nothing. When the pancreas gets tired, glucose rises, and it is called prediabetes.

Earlier signs are a growing waist, high triglycerides, high fasting insulin, and tall, slow hills after meals.

The door can be opened again. Muscles that work take in sugar without any knocking. Weeks with better sleep, fewer sweet drinks and some pounds less make the music quieter. In people who act early, cells often listen noticeably better after two weeks, and it is measurable in two months.
`,
};
