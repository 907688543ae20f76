/*
 * Delivers a Foods post on eating fish, with two of the recommended kinds repeated as tags beside
 * the broader topics.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Two lists in the body must stay apart: the fat, small fish to look for and the large hunters to
 * avoid in pregnancy or when cooking for small children. Mackerel shows why the names need care,
 * since plain mackerel is recommended while king mackerel is on the mercury list.
 */
export const fishTwiceAWeek: PostSource = {
  slug: 'fish-twice-a-week',
  title: 'Fish twice a week, without the fuss',
  category: 'Foods',
  tags: ['Omega-3', 'Protein', 'Heart', 'Salmon', 'Sardines'],
  published: '2022-11-02',
  description: 'Cans count. So does the freezer.',
  text: `
The advice has stood for decades because it holds up: people who eat fish once or twice a week die less often of heart disease than those who eat none. The fat kinds bring omega-3, which lowers triglycerides and is hard to find elsewhere. Salmon, sardines, herring, mackerel and trout are the ones to look for.

Fresh fillets are not needed. Canned sardines on toast with lemon take two minutes. Frozen salmon goes into the oven as it is, at 400 °F for about 20 minutes, with a spoon of mustard on top.

Large hunters such as swordfish, shark, king mackerel and bigeye tuna collect mercury. Anyone who is pregnant, hopes to be, or cooks for small children should leave those out and choose the small fish instead.

You don't like fish? Walnuts, flax and chia have another form of omega-3, of which the body converts only a little. An algae oil is the closest replacement.
`,
};
