/*
 * Supplies the article on what a spike is and when it matters, meant to inform without alarming.
 */
import type { ArticleSource } from '@/content/writing/articlesOf';

/**
 * It explains the spike itself; the causes are in metabolicBasicsWhatCanCauseAGlucoseSpike, which
 * shares MY-DATA-SPIKE_COUNT.
 */
export const whatIsAGlucoseSpike: ArticleSource = {
  slug: 'what-is-a-glucose-spike',
  title: 'What is a glucose spike?',
  published: '2024-08-15T16:45:32.658Z',
  date: '2023-06-30 00:00',
  uuid: '9dcea38b-1709-4683-81fd-293ab9be7237',
  screens: ['MY-DATA-SPIKE_COUNT'],
  text: `
## A high and fast rise

Glucose climbs within minutes and often falls as quickly, sometimes below where it began. Then you are tired, hungry or cannot think clearly.

## Does one matter?

No. Many of them over years do. Learn which meals bring them, and begin with those you eat most often. [Read more](post:what-your-spikes-tell).
`,
};
