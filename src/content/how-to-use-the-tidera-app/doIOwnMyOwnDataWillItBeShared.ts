/*
 * A short answer on data ownership that points to the privacy policy for the rest.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * It makes promises about selling and sharing, so its wording has to agree with that policy.
 */
export const doIOwnMyOwnDataWillItBeShared: ArticleSource = {
  slug: 'do-i-own-my-own-data-will-it-be-shared',
  title: 'Who owns my data?',
  published: '2023-10-03',
  film: 'a7f3e1c5d29b40867cfe13a5b8d20e9461c7fb35da02',
  text: `
You do. We do not sell it, and we share it only with those who need it to run the service, such as the lab that tests your blood.

The privacy policy has all details. You find it under **More**, **Settings**, **Disclaimer**.
`,
};
