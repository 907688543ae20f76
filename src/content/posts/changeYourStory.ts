/*
 * Wraps the article on beliefs about oneself in an exported constant, arguing that repeated small
 * actions change such sentences better than slogans do.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The title holds double quotes inside single ones, and its apostrophe is the curly character; a
 * straight one would end the string early and stop the file from compiling. In the body straight
 * apostrophes are fine, since backticks delimit it. The example contrasts one walk with thirty.
 */
export const changeYourStory: PostSource = {
  slug: 'change-your-story',
  title: '"I’m just not a morning person"',
  category: 'Habits',
  tags: ['Mindset', 'Identity', 'Behavior'],
  published: '2024-07-01',
  description: 'Sentences about yourself are habits, too. Some of them are out of date.',
  text: `
"I have no willpower." "In my family everyone is heavy." "I hate vegetables." We say such things as though they were eye color. Each of them is an old observation that nobody has checked lately.

You can't talk yourself into the opposite. Standing in front of a mirror and calling yourself an athlete only makes you laugh. Evidence works better. Every time you do something, you cast a vote for the kind of person who does it. One walk proves nothing. After thirty walks, "I walk after dinner" is a plain fact.

So choose a sentence that you would like to be true, and collect small proofs. "I'm someone who eats something green at lunch." Today's proof may be a leaf in a sandwich.

And about mornings: part of it is in your genes. Light early and dark evenings move the rest by an hour or so. Check it once more. You may have been nineteen when you decided.
`,
};
