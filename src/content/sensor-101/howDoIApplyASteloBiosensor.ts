import type { ArticleSource } from '@/content/writing/articlesOf';

export const howDoIApplyASteloBiosensor: ArticleSource = {
  slug: 'how-do-i-apply-a-stelo-biosensor',
  title: 'How do I apply Stelo?',
  published: '2024-09-20',
  film: 'ab5712c81543d567572bd8e6e9553ee4e2081d94a01c',
  text: `
1. Wash and dry your hands.
2. Choose a place on the back of your upper arm, away from scars, and clean it with the wipe.
3. Let it dry well.
4. Press the applicator against the skin and push the button.
5. Rub around the patch for ten seconds.

Then follow the steps in the Stelo app. It needs half an hour to warm up.
`,
};
