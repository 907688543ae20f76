/*
 * Exposes a Hormones post on the years after gestational diabetes, built around a testing schedule
 * that runs from birth onward.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description uses a typographic apostrophe, which is safe inside single quotes, where a
 * straight one would end the string. The schedule has separate clocks: a sugar drink test at 4 to
 * 12 weeks, then blood tests every one to three years for life, plus an early one in the next
 * pregnancy.
 */
export const gestationalDiabetesAfterwards: PostSource = {
  slug: 'gestational-diabetes-afterwards',
  title: 'After diabetes in pregnancy',
  category: 'Hormones',
  tags: ['Pregnancy', 'Prevention', "Women's health", 'Gestational diabetes'],
  published: '2022-04-07',
  description: 'The baby is here, the glucose is normal, and everyone forgets about it. Please don’t.',
  text: `
In pregnancy, the placenta makes hormones that work against insulin. If the pancreas cannot keep up, glucose rises. After the birth the pressure is gone within hours. What stays is a clue: this pancreas has little in reserve.

Women who had it are about eight to ten times more likely to get type 2 diabetes later, many of them within ten years. Half of them are never tested again.

Your plan fits on a card. A sugar drink test 4 to 12 weeks after the birth. Then a blood test every one to three years, for life. One early in the next pregnancy. And tell each new doctor about it.

Breastfeeding lowers the risk, the longer the better, if it works for you both. So do a stroller and a hilly neighborhood.

Nobody loses weight in the fourth month with a baby that doesn't sleep. Begin when you can. Ten years are long enough.
`,
};
