/*
 * Stores the post on refusing food politely, including a bulleted set of ready answers inside its
 * Markdown text.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * "Four sentences" in the description counts the bullets, so adding or dropping one means editing
 * it too; the sentence that starts a discussion is quoted above them. The blank line before the
 * first bullet matters, as some Markdown parsers would otherwise run the list into the paragraph.
 */
export const sayNoAtTheParty: PostSource = {
  slug: 'say-no-at-the-party',
  title: 'How to say no to cake',
  category: 'Habits',
  tags: ['Social life', 'Communication', 'Sugar'],
  published: '2024-06-26',
  description: 'Four sentences that end the discussion, and one that starts it.',
  text: `
Nobody minds what you eat until you explain it. "I'm watching my glucose" opens a seminar. Shorter answers work better:

- "No, thank you." Then ask about their trip.
- "It looks wonderful. Maybe later."
- "I'm full, but may I take a piece home?"
- "I'd love a coffee, please."

Notice the words. In an experiment, people who said "I don't" were much more likely to refuse a snack than those who said "I can't". One is a decision, the other an order from somewhere.

With a host who cooks out of love, take a small piece, eat it slowly, and say what is good about it. Love has been received, and your line will live.

And sometimes say yes. A cake that someone's grandmother baked is not the same as one from a plastic box in the office. Choose by how much you will remember it.
`,
};
