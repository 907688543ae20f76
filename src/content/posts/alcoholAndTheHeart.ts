/*
 * Offers the article that answers the question in its own title with a no, first explaining why
 * older studies misled and then listing the known harms.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The tags 'Alcohol' and 'Wine' are spelled exactly as in alcoholAndGlucose and alcoholAndSleep;
 * strings compare character by character, so another spelling would be a different tag. In the
 * last paragraph the advice to see a doctor comes before stopping, and that order carries the
 * warning about sudden withdrawal.
 */
export const alcoholAndTheHeart: PostSource = {
  slug: 'alcohol-and-the-heart',
  title: 'Is red wine good for the heart?',
  category: 'Heart Health',
  tags: ['Alcohol', 'Science', 'Heart', 'Wine'],
  published: '2022-05-25',
  description: 'It was a beautiful story. It did not survive better studies.',
  text: `
For decades, people who drank a little seemed to live longer than those who drank nothing. But the group of abstainers was full of people who had stopped because they were ill. Once researchers took that into account, and looked at genes as well, the benefit shrank or went away.

What remains is clear. Alcohol raises blood pressure, and more than a drink a day raises the risk of atrial fibrillation. It causes at least seven kinds of cancer, with no lower limit that is known to be safe.

Resveratrol, the famous compound in red wine, is there in traces. To get the dose used on mice, you would need hundreds of glasses a day.

None of this forbids a glass with friends. Drink it for its taste, not for your arteries. If you do not drink, there is no reason to begin. If you are pregnant or may become so, leave it out altogether. And if one regularly becomes three, talk to a doctor before you stop, because stopping overnight after heavy drinking can be dangerous. There are good medicines for that, too.
`,
};
