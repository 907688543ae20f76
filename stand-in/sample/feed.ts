import { DAY_MS, HOUR_MS } from './calendar';
import type { SampleDay } from './sampleDays';

/** The stories that Ann's feed is made of, one a day. */
const STORIES = [
  {
    identifier: 'walk_after_meals',
    title: 'Ten minutes that count',
    description: 'A short walk after a meal takes the top off the rise.',
    pages: [
      ['Muscles first', 'Working muscles take up glucose by themselves.'],
      ['When to go', 'Start within half an hour after the last bite. Ten minutes are enough.'],
    ],
  },
  {
    identifier: 'sleep_and_glucose',
    title: 'A good night, a calm day',
    description: 'After a short night the same breakfast raises glucose more.',
    pages: [
      ['Why it happens', 'Too little sleep makes the body answer insulin less.'],
      ['What helps', 'The same time in bed every day, and dinner three hours before it.'],
    ],
  },
];

/** What a member on a GLP-1 medication gets beside them. The assistant takes it further. */
const JOURNEY_STORY = {
  identifier: 'glp1_journey_protein_first',
  title: 'Protein first, appetite second',
  description: 'When you eat less, what you eat first matters more.',
  pages: [],
};

const contentOf = ({ title, description, pages }: Omit<(typeof STORIES)[number], 'identifier'>) => ({
  title,
  description,
  nowCardTitle: title,
  nowCardDescription: description,
  dismissible: true,
  isVideoOnly: false,
  featureInGuidedDayReview: false,
  pagedContent: pages.map(([pageHeadline, pageBody]) => ({ pageHeadline, pageBody })),
});

export const feedTemplates = (begun: number) =>
  STORIES.map((story, index) => ({
    id: index + 1,
    pubId: `template-${index + 1}`,
    state: 'active',
    identifier: story.identifier,
    contentTemplate: contentOf(story),
    updatedAt: begun - (2 + 40 * index) * DAY_MS,
  }));

const cardOf = (
  story: Omit<(typeof STORIES)[number], 'pages'> & { pages: string[][] },
  id: string,
  activeAt: number,
) => ({
  id,
  identifier: story.identifier,
  activeAt,
  content: contentOf(story),
  shouldSolicitFeedback: false,
  category: 'education',
});
const cardsOf = ({ date, start, age }: SampleDay) =>
  STORIES.filter((_, index) => index === Math.abs(age) % STORIES.length).map((story) =>
    cardOf(story, `feed-${date}`, start + 9 * HOUR_MS),
  );

/** The cards of a day. Every other one is listed for the day after, too. */
export function feedOf(days: SampleDay[], date: string, now: number, takesGLP1 = false) {
  const index = days.findIndex((day) => day.date === date);
  const yesterday = days.slice(Math.max(0, index - 1), Math.max(0, index)).filter(({ age }) => age % 2);
  const today = days.filter((day) => day.date === date);
  const journey = today.flatMap(({ start }) =>
    takesGLP1 ? cardOf(JOURNEY_STORY, `journey-${date}`, start + 10 * HOUR_MS) : [],
  );
  return [...[...yesterday, ...today].flatMap(cardsOf), ...journey].filter(({ activeAt }) => activeAt <= now);
}
