/*
 * Shows how to bring sensor data to a medical visit, as a record whose description sets the
 * problem and whose body gives the one-page answer.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The description's figure fits a reading every five minutes: 12 an hour make 288 a day, and 14
 * days make 4,032, or about 4,000. The page in the first paragraph covers the same 14 days, so a
 * different span would change both places.
 */
export const yourDoctorAndYourData: PostSource = {
  slug: 'your-doctor-and-your-data',
  title: 'Take your data to the doctor',
  category: 'Metabolic Health',
  tags: ['Care team', 'Data', 'Planning'],
  published: '2023-09-26',
  description: 'Fourteen days of readings are about 4,000 numbers. You have twelve minutes.',
  text: `
Most doctors are glad about data and afraid of a stack of it. So bring one page. Take pictures of your average over 14 days in the app, of one usual day and of one odd one, and put them on a page.

Write three lines above it. What you noticed: "high every morning". What you have tried: "early dinners, no change". What you want to know: "does this need a medicine?"

Begin with the question, not with the story of the sensor. Doctors are trained to look for the worst first, and it calms them to hear what you are not worried about.

Bring your list of medicines with doses, and the supplements. If you did not understand something, say it back in your own words: "So I take it with dinner and we test again in March?" It is the best sentence of any visit.

Some will not know much about sensors in people without diabetes. It is a new field. Then ask about the lab values that they do trust.
`,
};
