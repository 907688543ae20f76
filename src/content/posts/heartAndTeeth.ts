/*
 * Keeps the article linking gum disease with diabetes and heart disease, as data that is ready to
 * import.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The HbA1c effect is given in percentage points, not as a relative change: a fall of 0.3 to 0.4
 * takes 7.5 to about 7.2 or 7.1. The body calls the diabetes link two-way but the heart benefit
 * unproven, and edits should keep that difference.
 */
export const heartAndTeeth: PostSource = {
  slug: 'heart-and-teeth',
  title: 'What your gums have to do with your heart',
  category: 'Heart Health',
  tags: ['Teeth', 'Inflammation', 'Diabetes'],
  published: '2022-01-11',
  description: 'The mouth is the place where inflammation is easiest to see.',
  text: `
Almost half of adults over thirty have some form of gum disease. They also have more heart attacks and more diabetes. Part of that is shared: smoking, sugar, little money for doctors. But bacteria from deep pockets do reach the blood, and the body answers.

With diabetes the road runs both ways. High glucose feeds the infection, and the infection makes insulin work worse. When dentists treat it thoroughly, HbA1c falls by 0.3 to 0.4 points after some months, as much as some medicines do.

Whether it prevents heart attacks is not proven. Your teeth are a good enough reason.

Brush for two minutes, twice. Clean between the teeth once a day, with little brushes where they fit. Bleeding in the first week is a sign to go on, not to stop. After that, if it still bleeds, make an appointment.

Treat a low with glucose tablets, then rinse with water. Your dentist will see it.
`,
};
