/*
 * Holds an Exercise post on sore knees as static data, moving from the reason for exercise to a
 * routine and then to limits for pain.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * The traffic light needs both of its conditions: a pain of 3 that is still there next morning is
 * not green. A 5 means less next time, a 6 means stop, and swelling, locking or giving way stops
 * it at any score. By the closing ratio, 10 pounds lost spare the knee about 40.
 */
export const exerciseWithBadKnees: PostSource = {
  slug: 'exercise-with-bad-knees',
  title: 'Moving with sore knees',
  category: 'Exercise',
  tags: ['Joints', 'Pain', 'Beginners'],
  published: '2022-02-23',
  description: 'Rest feels right and often makes it worse. Cartilage lives on movement.',
  text: `
Cartilage has no blood vessels. It is fed like a sponge, by being pressed and let go. That is why people with arthritis of the knee have less pain after some weeks of regular exercise, about as much less as with common painkillers.

Begin in water or on a bike, where most of your weight is carried for you. Strengthen the muscles in front of the thigh: sit on a chair, stretch one leg, hold it for five seconds, ten times on each side. Then add sideways steps with a rubber band, since strong hips keep knees in line.

Use the traffic light. Pain up to 3 out of 10 that is gone by the next morning is green. Up to 5, do less next time. Above that, or with a knee that swells, locks or gives way, stop and have it looked at. A knee that is hot and red needs that the same day.

Each pound you lose takes about four off the knee with every step.
`,
};
