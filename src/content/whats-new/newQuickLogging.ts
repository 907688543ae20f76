/*
 * Supplies the news item on logging a meal from a photo.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The date is noon, two days before the publication day. The time counts too: it decides the order
 * among news of one day.
 */
export const newQuickLogging: ArticleSource = {
  slug: 'new-quick-logging',
  title: 'Log by photo',
  published: '2024-06-07',
  date: '2024-06-05 12:00',
  film: '4478b370683ff645d7c187453df39cbbf9583b30599d',
  hasPoster: true,
  prominence: 'full-screen',
  text: `
Take a picture of your plate and **go on with your meal**. The foods are found in the background.

1. Press **+** and choose the camera.
2. Take the photo from above, with the whole plate in view.
3. Later, look over the meal when it says **Needs review**.

No photo at hand? Describe what you ate in your own words.
`,
};
