/*
 * Packages the article on changing habits together with a partner as one exported object, with no
 * functions around it.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The body can use apostrophes and double quotes unescaped because it is a backtick literal; a
 * backtick, or a dollar sign followed by an opening brace, would need a backslash. The study
 * figures contrast two thirds with a quarter: of 12 people, 8 against 3.
 */
export const accountabilityPartners: PostSource = {
  slug: 'accountability-partners',
  title: 'Find somebody who waits for you',
  category: 'Habits',
  tags: ['Social life', 'Motivation', 'Exercise'],
  published: '2023-06-16',
  description: 'It is easy to disappoint yourself. It is hard to let a friend stand in the rain.',
  text: `
In experiments, people exercise longer with a partner, and longest with one who is slightly better. Couples who change something together succeed far more often than when only one of them tries. In a British study, two thirds of people who began to exercise did so when their partner had begun as well. Alone it was about a quarter.

You don't need the same goal. You need the same time. A friend who learns Italian and you with your dumbbells can send each other a photo at seven.

Agree on three things. What exactly do we do? How do we tell each other? What happens when one of us misses? A good answer to the last is "nothing, but you have to say it".

Choose someone kind. A drill sergeant works for two weeks.

No one around? Your care team has seen worse weeks than yours.
`,
};
