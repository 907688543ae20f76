/*
 * Makes the case for wearing a sensor: people react differently to the same food, so two weeks of
 * their own readings can show what a general table cannot, and the lessons outlast the sensor.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

export const whyUseASteloBiosensorAndHowCanItHelpMe: ArticleSource = {
  slug: 'why-use-a-stelo-biosensor-and-how-can-it-help-me',
  uuid: '82543f9a-9003-4db2-aafd-6e6775a1d89f',
  title: 'Why wear a sensor?',
  published: '2026-01-15T20:55:33.983Z',
  date: '2024-09-20 00:00',
  film: '3b2d43962878690c326addd8d0f696d8e97ef35741b3',
  text: `
The same oatmeal can leave one person calm and send another to a spike. No table of foods tells which you are.

Two weeks with a sensor show which meals suit you, what a walk changes, and how sleep and stress play in. Many people keep what they learn long after the sensor has come off.
`,
};
