/*
 * Declares the post on testosterone and weight, which also names a lab value in a biomarker field
 * next to the usual metadata.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Most posts here leave biomarker out and still have the type PostSource, so the field is optional
 * and code reading it must expect undefined. The sleep figure is relative: a level of 500 falling
 * by 10 to 15 percent ends at 450 to 425. The threshold of 300 is absolute, in nanograms per
 * deciliter, and counts together with symptoms.
 */
export const testosteroneAndMetabolism: PostSource = {
  slug: 'testosterone-and-metabolism',
  title: 'Testosterone and the waistline',
  category: 'Lab Tests',
  tags: ['Hormones', 'Men', 'Weight'],
  biomarker: 'Testosterone',
  published: '2023-09-11',
  description: 'Which came first, the belly or the low hormone? Often the belly.',
  text: `
Fat tissue turns testosterone into estrogen, and insulin resistance lowers the protein that carries it. So a man who gains weight often loses testosterone, feels flat, moves less, and gains more.

The loop runs backward as well. Men who lose a tenth of their weight see their level rise by itself. Sleep counts too: a week of five-hour nights lowered it by 10 to 15 percent in young men.

Test between seven and ten in the morning, before eating, and always twice. Under 300 nanograms per deciliter together with symptoms, such as little desire, no morning erections or loss of muscle, deserves a search for the cause.

Treatment helps men with a proven lack. It also thickens the blood, stops the making of sperm, and is hard to end. So it is no tonic for tired men with normal values.

Women need some as well. In them a high level may point to polycystic ovaries.
`,
};
