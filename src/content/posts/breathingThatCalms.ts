import type { PostSource } from '@/content/writing/postsOf';

export const breathingThatCalms: PostSource = {
  slug: 'breathing-that-calms',
  title: 'Breathe out longer',
  category: 'Sleep & Stress',
  tags: ['Breathing', 'Stress', 'Heart rate'],
  published: '2023-11-02',
  description: 'You can talk to your nervous system. It understands one word: slowly.',
  text: `
When you breathe in, your heart speeds up a little, and when you breathe out, it slows down. Make the second part longer and the calm side gains weight.

Here is the simplest form. Breathe in through your nose for four seconds. Breathe out through nearly closed lips for six. That gives six breaths a minute, the rate at which heart and breath swing together. Go on for five minutes.

In a Stanford study, five minutes a day of long sighs improved people's mood more than the same time of meditation did. The pattern was two breaths in, the second one short, and a slow one out.

Use it before a call that you fear, in a traffic jam, or when your glucose climbs though you have eaten nothing. If you get dizzy, you are breathing too deeply. Make it smaller, not faster.
`,
};
