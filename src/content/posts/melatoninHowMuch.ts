/*
 * Corrects the idea of melatonin as a sleeping pill, covering what it does, how little is needed
 * and when to be careful.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Ten milligrams are twenty times the half milligram suggested, yet the text expects a longer
 * effect, not a stronger one. Timing links the second and last paragraphs: for sleep at eleven the
 * tablet falls between eight and nine, which can meet a late dinner, and the closing advice rules
 * that out.
 */
export const melatoninHowMuch: PostSource = {
  slug: 'melatonin-how-much',
  title: 'Melatonin: less is more',
  category: 'Sleep & Stress',
  tags: ['Supplements', 'Sleep', 'Safety'],
  published: '2023-05-19',
  description: 'It tells your brain what time it is. It does not knock you out.',
  text: `
The body releases melatonin when it gets dark, in tiny amounts. As a tablet it shifts the clock, which helps with jet lag and for people who cannot fall asleep before two. In ordinary insomnia it brings sleep forward by about seven minutes.

Half a milligram can be enough, taken two or three hours before you want to be asleep. Ten milligrams are no stronger, only longer: you may be drowsy at breakfast. When researchers tested gummies from American shops, most held a quite different dose from the one on the label. Look for a USP seal.

It can interact with blood thinners and with medicines for seizures and blood pressure. In pregnancy and for children, ask a doctor first. Lock the bottle away, since gummies look like candy.

There is a hint that it makes glucose rise more after food. So do not take it with a late dinner.
`,
};
