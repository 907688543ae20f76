/*
 * Describes how to read a glucose spike, stored as a typed object whose body uses Markdown-style
 * bold for its run-in headings.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The opening line promises four answers, and four bold labels follow: food, night, stress or
 * illness, exercise. Adding or dropping one means changing that count too. The experiment
 * afterwards varies one thing at a time, since otherwise a smaller hill could not be traced to its
 * cause.
 */
export const whatYourSpikesTell: PostSource = {
  slug: 'what-your-spikes-tell',
  title: 'What your glucose spikes tell you',
  category: 'Nutrition',
  tags: ['Spikes', 'Experiments', 'Sensors'],
  published: '2025-06-12',
  description: 'A spike is a question, not a verdict. Here is how to find its answer.',
  text: `
A spike isn't a verdict. It's a question with four common answers.

**Food.** What was it, how much, and what came first? White bread alone does something else than the same bread after a salad.

**Night.** Did you sleep less than six hours? Then even good meals look bad.

**Stress or illness.** A hill without any meal often belongs to one of the two.

**Exercise.** A short, steep rise during intervals is fuel, not failure.

Now test your suspicion. Eat the same meal again in a few days and change one thing: half the rice, a walk afterwards, an earlier hour. If the hill gets smaller, you've found something that works for you, and you can keep the meal.

Look at the width as well as the height. A quick peak that is over in an hour matters less than a broad one that stays for three.
`,
};
