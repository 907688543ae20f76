/*
 * Ships a recovery post as typed data, from supervised rehabilitation to walking at home, with the
 * stop signs and the emergency call placed inside the walking advice.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The plan begins at five minutes and adds one a day, so day 1 is 5 minutes and day 11 is 15,
 * unless the care team decides otherwise. The five minutes before calling 911 are a separate
 * figure, counted in rest; changing one must not change the other.
 */
export const walkingAfterAHeartAttack: PostSource = {
  slug: 'walking-after-a-heart-attack',
  title: 'Moving again after a heart event',
  category: 'Heart Health',
  tags: ['Recovery', 'Exercise', 'Heart'],
  published: '2023-08-08',
  description: 'The body is ready sooner than the courage.',
  text: `
Many people sit down after a heart attack and stay there, out of fear. Yet those who join a cardiac rehabilitation program die about a quarter less often of heart disease in the following years. Only one in four goes, although Medicare and most insurers pay for 36 sessions.

There, you exercise with somebody who watches your heart. You learn what effort feels safe, what your pills do, and that the others in the room were scared as well.

At home, begin with five minutes of flat walking, several times a day, and add a minute each day, unless your team says otherwise. You should be able to talk. Stop with chest pressure, dizziness or an uneven pulse. Use your nitroglycerin as your team has told you, and call 911 if it has not passed after five minutes of rest.

Feeling low or anxious afterwards is common and not a weakness. Tell them about it. It can be treated, and treated people recover better.

Sex, by the way, is about as hard as two flights of stairs.
`,
};
