/*
 * Uses the image of a hybrid car to explain switching between sugar and fat, then gives signs,
 * habits and limits.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Twelve hours from dinner to breakfast means, for example, seven in the evening to seven in the
 * morning, so most of the gap is spent asleep. The final paragraph restricts who may lengthen
 * breaks and has to stay with the habits above it; the post on intermittent fasting carries
 * similar warnings, so keep the two in step.
 */
export const metabolicFlexibility: PostSource = {
  slug: 'metabolic-flexibility',
  title: 'Can your body switch fuels?',
  category: 'Metabolic Health',
  tags: ['Energy', 'Fat burning', 'Fasting'],
  published: '2025-09-16',
  description: 'What it means to burn fat and sugar with ease.',
  text: `
A hybrid car changes between two engines, and you hardly hear it. A healthy body does the same: after a meal it burns glucose, and a few hours later fat.

Some bodies change badly. Signs are that you get shaky or cross when lunch is late, need something sweet every three hours, and feel heavy on easy walks.

You can practice the change. Leave four hours between meals, without milky coffees in between. Let twelve hours pass from dinner to breakfast. Do easy exercise, slow enough to talk, several times a week, since it builds the parts of a muscle that burn fat. And once in a while, go fast.

Don't expect a number. Only a lab with a mask can measure it. You will notice it when a late lunch has become merely a late lunch.

Don't fast if you are pregnant or breastfeeding, have had an eating disorder, or take medicine for diabetes, unless your doctor has planned it with you.
`,
};
