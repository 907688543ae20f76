/*
 * Recommends a short bedtime list, delivered as a constant with metadata and a body that goes from
 * a study's result to practical steps.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description's claim, list before diary, is the result in the first paragraph, where the
 * group writing about open tasks fell asleep nine minutes earlier. The two have to agree. Worries
 * without a next step get a separate rule, since the task format cannot hold them.
 */
export const writingItDown: PostSource = {
  slug: 'writing-it-down',
  title: 'Write it down before bed',
  category: 'Sleep & Stress',
  tags: ['Insomnia', 'Worry', 'Habits'],
  published: '2024-05-30',
  description: 'A list for tomorrow makes you fall asleep sooner than a diary of today.',
  text: `
In a sleep lab in Texas, young adults spent five minutes writing before the lights went out. Half of them wrote what they had done that day. The other half wrote what they still had to do. The second group fell asleep nine minutes earlier, and the more exact their lists were, the better it worked.

The mind holds on to unfinished things. On paper they are in safe hands.

So keep a pad beside the bed, not your phone. Write the tasks, each with its first small step: not "taxes", but "find the letter from the bank". Then write one line about something that was good. It need not be big. Soup counts.

If a worry has no next step, write "not tonight" beside it and a time tomorrow when you will think about it. It feels odd to make an appointment with a worry. Most of them do not turn up.
`,
};
