/*
 * Supplies the news item on programs and the goals they serve.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * The oldest published day but one in this list, yet at position 110, since only its eleventh
 * place counts for that.
 */
export const newTideraPrograms: ArticleSource = {
  slug: 'new-tidera-programs',
  title: 'Programs',
  published: '2024-03-20',
  prominence: 'silent',
  text: `
A program sets targets that fit your goal.

- **Glucose Health**: steadier lines and fewer spikes
- **Heart Health**: better fats, more fiber, more movement
- **Weight Management**: enough protein, and a pace that lasts

Each comes with habits to begin with. You can change their targets, and you can change the program.
`,
};
