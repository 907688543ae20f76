/*
 * Supplies the greeting for people who start without a sensor, kept as a news item.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date is noon of the day before publication. Left out, it would become midnight, twelve hours
 * later.
 */
export const freemiumWelcome: ArticleSource = {
  slug: 'freemium-welcome',
  title: 'Welcome to Tidera',
  published: '2024-05-21',
  date: '2024-05-20 12:00',
  film: '5e3dbdf8cdf80b5b4bee5ded813fef878e705d51ea0a',
  hasPoster: true,
  prominence: 'full-screen',
  featureFlag: 'freemium-user-welcome',
  text: `
Good to have you here. You need no sensor to begin.

1. Press **+** and take a photo of your next meal.
2. Look over the foods that were found.
3. See on Today what they add up to.

After a few days My Data shows you how you eat, sleep and move, and where a small change would do most.
`,
};
