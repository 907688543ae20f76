import { subHours } from 'date-fns/subHours';

import { APP_IMAGE_SERVICE_URL_PREFIX } from '@/constants/app';
import { HELP_CENTER_URL, SHORT_LINK_URL } from '@/constants/environment';
import type { UserFeed } from '@/data/insights/UserFeed';

type Content = NonNullable<UserFeed['content']>;
type Page = NonNullable<Content['pagedContent']>[number];

/** A card that the viewer of insights shows without asking the backend. */
export type StaticGuideCard = Pick<UserFeed, 'activeAt' | 'id' | 'identifier'> &
  Partial<Omit<UserFeed, 'content'>> & {
    content: Partial<Omit<Content, 'pagedContent'>> & { title: string; pagedContent: Partial<Page>[] };
  };

interface Source {
  identifier: string;
  hoursAgo: number;
  content: StaticGuideCard['content'];
  shouldSolicitFeedback?: boolean;
}

const loadedAt = Date.now();
const picture = (file: string) => `${APP_IMAGE_SERVICE_URL_PREFIX}mobile/${file}`;

const cardOf = ({
  content,
  hoursAgo,
  identifier,
  shouldSolicitFeedback = false,
}: Source): StaticGuideCard => ({
  id: `static:${identifier}`,
  identifier,
  activeAt: subHours(loadedAt, hoursAgo).getTime(),
  category: 'guide',
  content: { ...content, dismissible: true },
  shouldSolicitFeedback,
  dismissedAt: null,
  modalDismissedAt: null,
});

interface Explainer {
  identifier: string;
  title: string;
  description: string;
  headline: string;
  body: string;
  file: string;
}

/** One page that explains a control. */
const explainerOf = ({ body, description, file, headline, identifier, title }: Explainer): StaticGuideCard =>
  cardOf({
    identifier,
    hoursAgo: 2,
    content: {
      title,
      description,
      pagedContent: [{ pageHeadline: headline, pageBody: body, pageBackgroundImage: picture(file) }],
      fullScreenImage: picture(file),
    },
  });

const PANEL = 'Metabolic health panel';

export const LABS_METABOLIC_HEALTH_PANEL = cardOf({
  identifier: 'labs_metabolic_health_panel',
  hoursAgo: 20,
  shouldSolicitFeedback: true,
  content: {
    title: PANEL,
    nowCardTitle: PANEL,
    description: 'A blood test that shows what glucose alone does not.',
    image: '',
    buttonText: 'Order your panel',
    buttonLink: `${SHORT_LINK_URL}/walkin`,
    pagedContent: [
      {
        pageHeadline: 'Glucose is only a part of the story',
        pageBody:
          'Your sensor shows how your body handles a meal. It does not show how hard insulin has to work for it, or what travels through your blood beside sugar.',
        pageBackgroundImage: picture('metabolic_panel_glucose_is_only.jpeg'),
      },
      {
        pageHeadline: 'See the whole picture',
        pageBody:
          'One blood draw measures insulin, HbA1c, cholesterol, triglycerides, inflammation and more.\n\nTogether they tell how your metabolism is doing today.',
        pageBackgroundImage: picture('metabolic_panel_more_holistic_picture.jpeg'),
      },
      {
        pageHeadline: 'Watch your markers change',
        pageBody:
          'Repeat the panel after a few months of new habits. Tidera keeps your results side by side, so that you see what has moved.',
        pageBackgroundImage: picture('metabolic_panel_track_biormarkers.jpeg'),
      },
    ],
  },
});

export const STRENUOUS_EXERCISE_EXPLAINER = explainerOf({
  identifier: 'strenuous_exercise_explainer',
  title: 'Strenuous exercise',
  description: 'The option "Strenuous?" of an exercise log',
  headline: 'Hard work can raise glucose',
  body: `In a hard workout your liver hands out sugar for your muscles, and your glucose may rise without any food. That is healthy, and it should not cost you points.\n\nMark such a workout as strenuous, and the rise does not count in the score of its zone. [Read more about exercise and glucose](${HELP_CENTER_URL}/strenuous-exercise).`,
  file: 'explainer_strenuous.jpeg',
});

export const EXCLUDE_GLUCOSE_EXPLAINER = explainerOf({
  identifier: 'exclude_glucose_explainer',
  title: 'Ignore glucose',
  description: 'Leaving glucose out of scores and statistics',
  headline: 'When readings are not yours to learn from',
  body: 'A night on the arm with the sensor, a sauna or a sensor that is coming loose: now and then readings say little about your body.\n\nChoose the time they cover, and Tidera leaves them out of your scores and averages. You can bring them back whenever you like.',
  file: 'lifestyle-explainer.png',
});

export const EXLCUDE_ENTRY_EXPLAINER = explainerOf({
  identifier: 'ignore_entry_explainer',
  title: "Don't extend zone",
  description: 'The option "Don\'t extend zone" of a log',
  headline: 'Keep an entry out of the zone',
  body: 'A zone begins with a meal or a workout and lasts for about two hours. What you log meanwhile joins it and makes it longer.\n\nWith this option the entry stays on your timeline, but the zone ends when it would have ended without it.',
  file: 'explainer_strenuous.jpeg',
});
