/*
 * Holds the article on giving up cigarettes and what weight and glucose do afterwards, as a typed
 * literal that other modules import by name.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * 'Habits' is a tag here but a category in rewardsThatWork, so a search for that word has to know
 * which of the two fields it reads. Filing the post under the heart follows its argument, in which
 * a few pounds gained are weighed against a lower risk of heart disease.
 */
export const quitSmokingAndMetabolism: PostSource = {
  slug: 'quit-smoking-and-metabolism',
  title: 'Stop smoking, and what your glucose does',
  category: 'Heart Health',
  tags: ['Smoking', 'Weight', 'Habits'],
  published: '2023-06-12',
  description: 'Some pounds may come. Your heart does not mind.',
  text: `
Nicotine makes insulin work worse, so smokers have diabetes about a third more often. After the last cigarette, many people gain five to ten pounds, and for a while their glucose can even go up. That scares some back to the pack.

Look at the whole account. The pulse falls within the hour. After a year the added risk of heart disease is halved. In a large study, even those who gained over twenty pounds after quitting died less often than those who went on smoking.

Few manage it by will alone. Varenicline, or a patch together with gum, doubles or triples the chances, and 1-800-QUIT-NOW gives you a coach for free. Most people need several attempts, so the last one that failed was practice.

For the mouth: carrots, a toothpick, sparkling water. For the hands: a key ring. For the first weeks, forget about the scale. One war at a time.
`,
};
