/*
 * Gives readers who see a result alone a short routine: three calming questions first, then the
 * cases that must not wait.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Friday in the description and Monday in the second paragraph belong together, so change both or
 * neither. The paragraph of exceptions has to stay close behind the advice to wait, because it
 * limits it. The last paragraph describes what a tap in the app does, so this copy must follow
 * changes there.
 */
export const labResultsAndPanic: PostSource = {
  slug: 'lab-results-and-panic',
  title: 'You got the results before your doctor did',
  category: 'Lab Tests',
  tags: ['Labs', 'Worry', 'Communication'],
  published: '2023-08-03',
  description: 'It is Friday, 6 p.m., and there is a red arrow. Read this first.',
  text: `
By law, American clinics must show you results as soon as they are ready. That is good, and sometimes hard. A machine prints the arrow. It does not know that you are 72, pregnant, or had the flu.

Take three steps before you search the web. How far outside the range is it? Just outside is usually a wobble. Is it new? Open your last results and compare. Do you feel ill? If not, it can almost always wait until Monday.

Some things can't: results that the clinic marks as "critical", or any result together with chest pain, confusion, shortness of breath or fainting. Then call, or go.

Write down two questions for the appointment: "What could explain this?" and "What would you do next?" They lead further than a night with forums.

In the app, tap a value to see what it measures and how yours has moved. A line over time is calmer than a dot.
`,
};
