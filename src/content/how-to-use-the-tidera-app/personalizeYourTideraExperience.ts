/*
 * A one-line article that sends members to their profile.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The app: link carries the whole call to act.
 */
export const personalizeYourTideraExperience: ArticleSource = {
  slug: 'personalize-your-tidera-experience',
  title: 'Complete your profile',
  published: '2023-10-03',
  text: `
[Tell us about your goals](app:profile), and your targets and suggestions will fit you better.
`,
};
