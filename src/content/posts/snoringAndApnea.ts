/*
 * Covers sleep apnea from its mechanism to its treatment in one article object, with a short
 * self-check in the middle of the body.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The self-check asks four questions, about loud snoring, pauses in breath, daytime tiredness and
 * high blood pressure, and two yes answers are the threshold. Someone who snores loudly and is
 * tired by day reaches it. Changing the number of questions calls for another look at that
 * threshold, because nothing in the code ties them together.
 */
export const snoringAndApnea: PostSource = {
  slug: 'snoring-and-apnea',
  title: 'When snoring is more than noise',
  category: 'Sleep & Stress',
  tags: ['Sleep apnea', 'Blood pressure', 'Heart', 'Snoring'],
  published: '2022-04-25',
  description: 'Silence between two snores is the part to worry about.',
  text: `
In sleep apnea the throat closes again and again. Oxygen falls, the brain sounds an alarm, and you breathe with a gasp, up to hundreds of times a night, without remembering any. Each alarm is a small shower of stress hormones. No wonder that apnea travels with high blood pressure, an uneven heartbeat and insulin resistance.

Ask yourself, or the person beside you: Do I snore loudly? Has anyone seen me stop breathing? Am I tired in the daytime? Do I have high blood pressure? With two times yes, talk to your doctor. A test can be done at home in one night. If you ever nod off at the wheel, leave the car until you are treated.

Treatment changes lives. A mask that holds the airway open feels strange for a week and then like a gift. Losing a tenth of your weight can remove a quarter of the pauses or more, and sleeping on your side helps some people at once. Alcohol before bed makes it worse for everybody.

It isn't only a matter of heavy men. After menopause women catch up, and often have insomnia or headaches in place of the snoring.
`,
};
