/*
 * Presents the counterpart to the low-iron post: same category and same biomarker spelling, but
 * about values that are too high.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Two tests are read together here. High ferritin with a transferrin saturation of 30 percent lies
 * below the 45 limit, so overload is unlikely and inflammation, liver fat or alcohol come first;
 * only when both are high does the text turn to hemochromatosis. Keep the repeat test ahead of
 * that step.
 */
export const ferritinTooHigh: PostSource = {
  slug: 'ferritin-too-high',
  title: 'When ferritin is high',
  category: 'Lab Tests',
  tags: ['Iron', 'Inflammation', 'Liver'],
  biomarker: 'Ferritin',
  published: '2021-12-15',
  description: 'Everyone talks about too little iron. What does too much mean?',
  text: `
Ferritin is the box in which the body stores iron. An empty box makes you tired. An overfull one deserves a question, though it is rarely about iron.

Ferritin also rises with any inflammation, even a cold, with fat in the liver, with alcohol and after hard exercise. So repeat the test when you have been well for two weeks, and have the transferrin saturation measured too. It shows how much iron is really on the road. Below 45 percent, an overload is unlikely.

If both are high, think of hemochromatosis. About one in 250 people of Northern European descent carries both genes for it. They take up too much iron all their lives, and it settles in the liver, heart, joints and pancreas. Found early, it is treated by giving blood. Hardly any disease has a nicer cure.

Until you know, leave out iron pills and vitamin C in high doses. Don't buy multivitamins with iron "just in case".
`,
};
