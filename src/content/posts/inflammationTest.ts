/*
 * Records the article on the hs-CRP blood test, with the marker named in its own field.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The bands overlap at the top, and the highest one decides: a result of 12 is above 3 but also
 * above 10, so it calls for a repeat after recovery, not for a judgment about the heart. A 2 falls
 * in the average band.
 */
export const inflammationTest: PostSource = {
  slug: 'inflammation-test',
  title: 'hs-CRP: the fire you do not feel',
  category: 'Lab Tests',
  tags: ['Inflammation', 'Heart', 'Labs'],
  biomarker: 'hs-CRP',
  published: '2025-12-02',
  description: 'A simple test for lasting inflammation.',
  text: `
The liver makes C-reactive protein whenever something in the body is inflamed. The ordinary test finds pneumonia. The sensitive one, hs-CRP, finds the small fire that never goes out.

Below 1 milligram per liter the risk for the heart is low, from 1 to 3 it is average, and above 3 it is higher. Above 10 you are probably just ill. Then wait for two or three weeks after the last sniffle and test again. A hard race, a new tattoo or a visit to the dentist can raise it for some days.

It doesn't tell where the fire is. Think of belly fat, smoking, gums, bad sleep, or a disease of the joints or the gut.

Losing weight, moving every day and eating in the Mediterranean way can bring it down within months. For people with a high value, doctors may choose to start a statin sooner.
`,
};
