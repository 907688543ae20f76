/*
 * Brings together the post on lows during exercise, where the body text carries safety
 * instructions.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Thresholds are in mg/dL and would mislead in mmol/L, where 90 is about 5 and 250 about 14. A
 * reading of 85 before a run means 15 to 30 grams of carbs first. During a low the order matters:
 * stop, 15 grams of sugar, 15 minutes, check again. Sugar by mouth is only for someone awake who
 * can swallow; otherwise helpers give glucagon and call 911.
 */
export const exerciseAndLows: PostSource = {
  slug: 'exercise-and-lows',
  title: 'When exercise sends you too low',
  category: 'Exercise',
  tags: ['Safety', 'Lows', 'Insulin'],
  published: '2022-05-03',
  description: 'Most people need not worry. If you take certain medicines, read this before your next run.',
  text: `
Without diabetes medicine, your liver keeps the line in a safe place, and a reading of 65 during a long run is usually harmless. With insulin, or with pills such as glipizide, glyburide or glimepiride, it is another matter: the medicine does not know that you are running.

Plan with your doctor for the dose on active days. Check before you start. Under 90, eat 15 to 30 grams of carbs first. Above 250 with type 1 diabetes, test for ketones, and rest if there are any. Carry glucose tablets, and something that says you have diabetes. Stop at the first shaking, sweating or confusion. Take 15 grams of sugar, wait 15 minutes, and check again. Show the people you train with where your glucagon is: if you pass out or cannot swallow, they give you that, call 911 and put nothing in your mouth.

Sensors lag behind blood by five to ten minutes, more when glucose moves fast. If you feel low and the sensor says otherwise, believe your body and use a finger stick.

Lows can also come at night, up to a day after a hard session. A snack before bed and an alarm on your phone are good company.
`,
};
