/*
 * Presents the article on training plateaus as a constant, first treating unchanged routines as
 * the cause and then looking at recovery, food and personal goals.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The order of the advice matters: the second set of causes applies to readers who already vary
 * their training and still get weaker. An easy week costs half the effort, so five hours of
 * training would become two and a half.
 */
export const plateauInTraining: PostSource = {
  slug: 'plateau-in-training',
  title: 'When you stop getting better',
  category: 'Exercise',
  tags: ['Progress', 'Planning', 'Strength'],
  published: '2022-08-03',
  description: 'A plateau is a message: your body has done what you asked for. Ask for something else.',
  text: `
In the first three months almost anything works. Then the line goes flat. The usual reason is that nothing has changed: the same loop, the same dumbbells, the same twelve repetitions since spring.

Change one thing every four weeks. Take a heavier weight for fewer repetitions. Add a hill. Swap the machine for free weights, or lower the weight slowly, for four counts. Write down what you do, because memory is kind and says that it was more.

If you do change things and still get weaker, look outside the gym. Too little sleep, too little food, too little protein, or no easy week since summer are the common ones. Every fifth or sixth week should cost only half of the effort.

And ask what you are after. To stay healthy, you need not get better for ever. Holding your level at sixty is progress of its own kind.
`,
};
