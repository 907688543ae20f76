/*
 * Defines an article weighing time-limited eating against plain calorie counting, with the
 * practical tip held back until after the warnings.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The third paragraph separates two dangers: lows with insulin or a sulfonylurea, and ketoacidosis
 * with an SGLT2 inhibitor. Keep both when shortening, because the closing tip invites readers to
 * begin. The sample window from 8 to 6 is ten hours long, the upper end of the eight or ten named
 * at the start.
 */
export const intermittentFastingBasics: PostSource = {
  slug: 'intermittent-fasting-basics',
  title: 'Is intermittent fasting right for you?',
  category: 'Nutrition',
  tags: ['Fasting', 'Weight', 'Science'],
  published: '2022-02-14',
  description: 'It works about as well as eating a little less. For some people that is good news.',
  text: `
Eating within eight or ten hours a day has become popular because it has one rule. In most trials that lasted longer than three months, people lost as much weight with it as others did by counting calories: not more, not less. The best method is the one you still use in March.

The time of day seems to count. An early window, say from 8 to 6, fits the hours at which the body handles sugar best, and has improved insulin sensitivity even without weight loss. Skipping breakfast and eating late turns that advantage around.

Fasting is not for everyone. Stay away from it if you are pregnant or breastfeeding, under 18, or have ever had an eating disorder. If you take insulin or a sulfonylurea, long breaks can bring dangerous lows, and with an SGLT2 inhibitor they can bring ketoacidosis. Plan them with your doctor.

To begin gently, close the kitchen three hours before bed.
`,
};
