/*
 * Judges low-carb eating from several sides: quick gains, their fading after a year, fat quality,
 * a moderate version and who needs a doctor.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The moderate range of 100 to 130 grams works out at about 33 to 43 grams for each of three
 * meals. The warnings differ by cause: lows with insulin or sulfonylureas, ketoacidosis with SGLT2
 * inhibitors, in pregnancy and while breastfeeding. They aim at the strict version, so keep that
 * distinction when editing.
 */
export const lowCarbFairly: PostSource = {
  slug: 'low-carb-fairly',
  title: 'Low carb, fairly judged',
  category: 'Nutrition',
  tags: ['Carbs', 'Weight', 'Science'],
  published: '2023-01-27',
  description: 'It flattens glucose fast. Whether it fits your life is a second question.',
  text: `
Eat fewer carbs and your line calms down within days. For people with type 2 diabetes, six months on such a diet bring lower HbA1c and more weight loss than other diets, and some can do with less medicine. After a year the difference has mostly gone, usually because the diet has, too.

Quality decides about the heart. Low carb with fish, olive oil, nuts and vegetables improves triglycerides and HDL. Low carb with bacon and butter can send LDL up steeply, in lean people above all. Test it after three months.

You need not go to extremes. Somewhere around 100 to 130 grams a day leaves room for fruit, beans and a slice of good bread, and few people find it hard to keep.

Some must see a doctor first: those on insulin or sulfonylureas, because of lows, and those on SGLT2 inhibitors, because a very strict version can cause ketoacidosis. That can also happen in pregnancy and while breastfeeding, so leave the strict version alone then.
`,
};
