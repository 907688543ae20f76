/*
 * Turns a fixed list of stories into the cards and templates of a feed. Both outputs share
 * contentOf, so a story reads the same in either. feedOf finds the asked day and the one before it
 * in the list, cardsOf picks one story for a day by its age, and an extra journey card may follow.
 * Cards whose activeAt is still ahead of `now` are dropped at the very end.
 */
import type { UserFeedPage } from '../types';
import { DAY_MS, HOUR_MS } from './calendar';
import type { SampleDay } from './sampleDays';

interface Story {
  identifier: string;
  title: string;
  description: string;
  buttonText?: string;
  buttonLink?: string;
  pages: UserFeedPage[];
}

/** The stories that Ann's feed is made of, one a day. */
const STORIES: Story[] = [
  {
    identifier: 'walk_after_meals',
    title: 'Ten minutes that count',
    description: 'A short walk after a meal takes the top off the rise.',
    buttonText: 'Read the article',
    buttonLink: '/blog/a-walk-after-meals',
    pages: [
      { pageHeadline: 'Muscles first', pageBody: 'Working muscles take up glucose by themselves.' },
      {
        pageHeadline: 'Less time above optimal',
        pageBody: 'A rise that is lower also ends sooner.',
        pageCustomPartialContentIdentifier: 'day_1_welcome_page_2_custom_content',
      },
      {
        pageHeadline: 'When to go',
        pageBody:
          'Start within half an hour after the last bite. Ten minutes are enough. The same holds [after a bad night](/blog/sleep).',
      },
    ],
  },
  {
    identifier: 'sleep_and_glucose',
    title: 'A good night, a calm day',
    description: 'After a short night the same breakfast raises glucose more.',
    pages: [
      {
        pageHeadline: 'Why it happens',
        pageBody: 'Too little sleep makes the body answer insulin less.',
      },
      {
        pageHeadline: 'What helps',
        pageBody: 'The same time in bed every day, and dinner three hours before it.',
      },
    ],
  },
];

/** What a member on a GLP-1 medication gets beside them. The assistant takes it further. */
const JOURNEY_STORY: Story = {
  identifier: 'glp1_journey_protein_first',
  title: 'Protein first, appetite second',
  description: 'When you eat less, what you eat first matters more.',
  pages: [],
};

/**
 * The now card repeats title and description. A story without a button leaves both button fields
 * undefined.
 */
const contentOf = ({ buttonLink, buttonText, description, pages, title }: Story) => ({
  buttonLink,
  buttonText,
  title,
  description,
  nowCardTitle: title,
  nowCardDescription: description,
  dismissible: true,
  isVideoOnly: false,
  featureInGuidedDayReview: false,
  pagedContent: pages,
});

/**
 * Numbers start at 1 and follow the order of STORIES. The first template was updated 2 days before
 * `begun`, the second 42 days before.
 */
export const feedTemplates = (begun: number) =>
  STORIES.map((story, index) => ({
    id: index + 1,
    pubId: `template-${index + 1}`,
    state: 'active',
    identifier: story.identifier,
    contentTemplate: contentOf(story),
    updatedAt: begun - (2 + 40 * index) * DAY_MS,
  }));

const cardOf = (story: Story, id: string, activeAt: number) => ({
  id,
  identifier: story.identifier,
  activeAt,
  content: contentOf(story),
  shouldSolicitFeedback: false,
  category: 'education',
});
/**
 * The age picks the story: with two stories, age 4 gives index 0 and age 5 gives index 1. Math.abs
 * matters for negative ages, since -1 % 2 is -1 and would match no story.
 */
const cardsOf = ({ date, start, age }: SampleDay) =>
  STORIES.filter((_, index) => index === Math.abs(age) % STORIES.length).map((story) =>
    cardOf(story, `feed-${date}`, start + 9 * HOUR_MS),
  );

/** The cards of a day. Every other one is listed for the day after, too. */
export function feedOf(days: SampleDay[], date: string, now: number, takesGLP1 = false) {
  // An unknown date gives -1, and the result is then an empty list.
  const index = days.findIndex((day) => day.date === date);
  // The day before stays listed if its age is odd. Math.max keeps both ends at 0 or more: for
  // index -1, a plain slice(-2, -1) would bring in a day from the end of the list.
  const yesterday = days.slice(Math.max(0, index - 1), Math.max(0, index)).filter(({ age }) => age % 2);
  const today = days.filter((day) => day.date === date);
  const journey = today.flatMap(({ start }) =>
    takesGLP1 ? cardOf(JOURNEY_STORY, `journey-${date}`, start + 10 * HOUR_MS) : [],
  );
  return [...[...yesterday, ...today].flatMap(cardsOf), ...journey].filter(({ activeAt }) => activeAt <= now);
}
