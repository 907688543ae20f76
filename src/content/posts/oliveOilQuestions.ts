/*
 * Delivers the olive oil article as a typed constant in question-and-answer form, with the
 * questions marked by double asterisks inside the body string.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The title promises five answers and the body has five bold questions, so adding or removing one
 * means changing the title. The asterisks are ordinary characters to TypeScript, and an unclosed
 * pair raises no compile error.
 */
export const oliveOilQuestions: PostSource = {
  slug: 'olive-oil-questions',
  title: 'Olive oil: five short answers',
  category: 'Foods',
  tags: ['Fat', 'Cooking', 'Heart'],
  published: '2022-11-14',
  description: 'Can you fry with it? Does it go bad? What does "extra virgin" promise?',
  text: `
**Is it worth the price?** For daily use, yes. In studies that follow people for decades, those who use it most have less heart disease.

**What is extra virgin?** Oil from the first pressing, made without heat or solvents. It keeps the bitter polyphenols that scratch your throat a little. That scratch is a good sign.

**Can I fry with it?** Yes. It is stable at the heat of a normal pan. When it smokes, turn the flame down, as you should with any oil.

**How do I choose?** Dark glass, and a harvest date within the last year and a half. A bottle in the sunny shop window has aged already.

**How much?** It has 120 calories a tablespoon, like every oil. One or two a day, in place of butter and not on top of it, is the amount behind most of the good news.
`,
};
