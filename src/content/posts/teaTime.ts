/*
 * Offers the post on kinds of tea, taking true tea first, then its health effects, then herbal
 * teas and a habit to try.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Caffeine is given relative to coffee, a third to a half, so for 90 milligrams in coffee tea
 * would have 30 to 45. That applies to black and green tea; the herbal paragraph states its own
 * rule, free of caffeine except for mate. Keep that exception when rewording.
 */
export const teaTime: PostSource = {
  slug: 'tea-time',
  title: 'Green, black or herbal: a short guide to tea',
  category: 'Foods',
  tags: ['Drinks', 'Sleep', 'Caffeine', 'Green tea'],
  published: '2022-07-28',
  description: 'A drink with taste, no sugar and a pause built in.',
  text: `
All true tea comes from one plant. Black tea is fully oxidized, green tea is heated early so that it stays green, and both have a third to a half of the caffeine of coffee. They also contain theanine, which may be why tea wakes people more softly.

Regular drinkers have slightly less heart disease in long studies. Green tea lowers LDL cholesterol by a few points in trials. Extract in capsules is a different thing: high doses have harmed livers, so drink it, don't swallow it.

Herbal teas are dried leaves, fruit or flowers, free of caffeine except for mate. Peppermint calms a full stomach but can worsen reflux. Hibiscus is tart and red and lowers blood pressure a little.

Let very hot tea stand for some minutes, because scalding drinks harm the gullet over the years. Make it a habit at three o'clock, and the cookie loses its partner.
`,
};
