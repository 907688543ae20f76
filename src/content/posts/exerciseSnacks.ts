/*
 * Defines an Exercise post whose body mixes paragraphs with a hyphen list, all inside one template
 * literal that keeps every line break as typed.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * List items start at column zero, because indenting them to match the code would put those spaces
 * into the string. The study figures compare six one-minute walks, 6 minutes in all, with a single
 * walk of 30, so total time is not what explains the better result.
 */
export const exerciseSnacks: PostSource = {
  slug: 'exercise-snacks',
  title: 'Exercise snacks',
  category: 'Exercise',
  tags: ['Movement', 'Work', 'Spikes'],
  published: '2022-12-12',
  description: 'One minute on the stairs is too short to sweat and long enough to count.',
  text: `
Researchers in New Zealand had people walk fast uphill before each meal, six times for one minute. Their glucose after dinner was lower than on days with a single half-hour walk. Others found that three quick climbs of three floors, on three days a week, made inactive students fitter.

An exercise snack needs no clothes, no shower and no plan. Here are some that fit into a normal day:

- Twenty squats while the coffee drips.
- The stairs to the third floor, quickly, twice a day.
- A fast walk to the end of the street and back before you unlock the door.
- Calf raises in every line you have to stand in.

The best hour is the one after a meal, when sugar is on its way into your blood and muscles can take it directly. Put your first snack where the day is longest without a break. For most people that is after lunch.
`,
};
