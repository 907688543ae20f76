/*
 * Introduces the sensor, who it is for and where it is worn, and answers the worry about the
 * needle: it places a soft thread under the skin and does not stay there.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const whatIsSteloAndNeedleDetails: ArticleSource = {
  slug: 'what-is-stelo-and-needle-details',
  uuid: '85938b35-2c35-4572-b277-39d8d2f97ff3',
  title: 'What is Stelo? Is there a needle?',
  published: '2026-01-14T22:16:33.068Z',
  date: '2024-09-20 00:00',
  film: '0a4ef78534ddf6760e0045492b784bb137160494bb0f',
  text: `
Stelo is a small glucose sensor by Dexcom for adults who do not use insulin. You wear it on the back of your upper arm.

A needle helps to put a thin, soft thread under the skin, and goes back at once. Most people hardly feel it.
`,
};
