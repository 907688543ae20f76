import type { ArticleSource } from '@/content/writing/articlesOf';

export const howToUseHowToAddLogs: ArticleSource = {
  slug: 'how-to-use-how-to-add-logs',
  title: 'Add a log',
  published: '2023-10-03',
  film: '36222b6f86839f57ff75b44346d5f67bdd650b69f115',
  text: `
Press **+** at the bottom of the screen and choose a kind: food, water, exercise, lifestyle or a note.

Forgot one? Open the day on Today, add the log and set its time. You can also press the glucose line at the moment in question and then the **+** beside the value.
`,
};
