/*
 * Presents advice on closing the working day as typed content, the metadata in short strings and
 * the article in one multi-line string.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The category holds a literal ampersand, not an HTML entity, and another spelling would be a
 * different string to code that compares it. The five-minute routine depends on being the same
 * every time, so its steps are written as a fixed sequence that ends with the walk.
 */
export const workStressBoundaries: PostSource = {
  slug: 'work-stress-boundaries',
  title: 'End your working day on purpose',
  category: 'Sleep & Stress',
  tags: ['Work', 'Stress', 'Habits'],
  published: '2023-07-18',
  description: 'When home is the office, the body never gets the message.',
  text: `
The old commute had one virtue: it was a border. Without it, many of us answer a last message at nine and wonder why our pulse is up at ten. People who cannot let go of work in the evening sleep worse and are more tired at the end of the week, even when they work the same hours.

Build a border of your own. It takes five minutes. Write down where you stopped and what comes first tomorrow. Close every window on the screen. Say something aloud, such as "done for today". It feels silly, and it works because it is always the same. Then leave the house for a short walk and come back home.

Afterwards, make it hard to slip back: work mail off the phone, laptop in a drawer.

Does your job really need you at night? Then agree on hours with your team. Being reachable until eight is a rule. Being reachable is a leash.
`,
};
