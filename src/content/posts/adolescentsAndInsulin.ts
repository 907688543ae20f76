/*
 * Provides the article on insulin resistance in puberty as data, moving from what is normal,
 * through warning signs, to what parents can do at home.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The warning signs come in three steps of urgency that must not be merged when the text is
 * shortened. Dark skin on the neck means a blood test within weeks, thirst or weight loss means a
 * glucose test the same day, and those signs with vomiting or deep, fast breathing mean the
 * emergency room at once.
 */
export const adolescentsAndInsulin: PostSource = {
  slug: 'adolescents-and-insulin',
  title: 'Teenagers are insulin resistant on purpose',
  category: 'Hormones',
  tags: ['Family', 'Growth', 'Insulin'],
  published: '2024-09-03',
  description: 'Between eleven and sixteen, nature turns down the volume. It turns it up again later.',
  text: `
During puberty, growth hormone makes insulin work about a third less well. The pancreas makes up for it, and the extra insulin helps bones and muscles to grow. For most children this is a normal season.

For some it is too much. Type 2 diabetes used to be a disease of grandparents, and now doctors find it in teenagers, mostly in those with extra weight and a family history. Dark, velvety skin on the neck is a reason for a blood test in the next weeks.

Great thirst, frequent trips to the bathroom, a wet bed or lost weight cannot wait. They can be the start of type 1 diabetes, at any age: have the glucose tested the same day. With vomiting, stomach pain, deep and fast breathing or unusual sleepiness, go to the emergency room at once.

Don't put your child on a diet, and don't comment on bodies. Change the house. Water at the table. Breakfast with protein. Phones outside the bedroom, because they need nine hours. Sport that they choose and that you drive them to.

Sensors for curious parents are not a toy for them. A teenager who looks at numbers all day may begin to fear food.
`,
};
