/*
 * Explains how medicines can lift a glucose line, keeping real rises apart from false sensor
 * readings.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The first paragraph deals with drugs that raise glucose itself, strongest first; in the second,
 * vitamin C and acetaminophen merely make some sensors show too much. Mixing the groups would blur
 * that difference. The rule never to stop a prescribed medicine must remain, since the article
 * gives readers a reason to suspect theirs.
 */
export const medicinesThatRaiseGlucose: PostSource = {
  slug: 'medicines-that-raise-glucose',
  title: 'Could it be your medicine?',
  category: 'Metabolic Health',
  tags: ['Medicines', 'Safety', 'Glucose'],
  published: '2022-07-12',
  description: 'A new high line with old habits sometimes comes in a small bottle.',
  text: `
Cortisone is the strongest. After an injection into a shoulder, glucose can be up for a week, and tablets raise it above all in the afternoon. Some water pills, older beta blockers, certain antipsychotics and medicines after a transplant do it in a smaller way. Statins raise the risk of diabetes slightly, mostly in people who were close to it, and prevent far more heart attacks than that.

Cough syrup may contain sugar, though a spoon hardly counts. High doses of vitamin C can fool some sensors, so that they show highs which don't exist. Acetaminophen does the same to some models. Your sensor's leaflet lists the doses.

Never stop a prescribed medicine because of your line. Write down when you took it and what you saw, and take both to your doctor. Often another time of day, another dose or another drug solves it.

And if cortisone is planned, ask beforehand what to do about your glucose.
`,
};
