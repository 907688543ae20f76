/*
 * Builds guide cards that ship with the app, in the same shape as the feed items of the backend. A
 * card's short description goes through cardOf, which lays its texts and pages over all-null
 * templates and stamps it with a time counted back from the loading of the module. The three
 * explainers take one more step, through explainerOf, which turns a flat set of texts into a card
 * of a single page. The cards are built once, on import, and the constants below must therefore
 * come after the helpers and templates they use.
 */
import { subHours } from 'date-fns/subHours';

import { APP_IMAGE_SERVICE_URL_PREFIX } from '@/constants/app';
import { HELP_CENTER_URL, SHORT_LINK_URL } from '@/constants/environment';
import type { UserFeed } from '@/data/insights/UserFeed';

/**
 * The feed may carry null as content; a card built here has some, so null is stripped from the
 * type.
 */
type Content = NonNullable<UserFeed['content']>;
/**
 * The type of one element of the page list, taken from the feed so that both stay in step.
 */
type Page = NonNullable<Content['pagedContent']>[number];

/** The viewer of insights shows it without asking the backend: its id begins with "static". */
export type StaticGuideCard = UserFeed;

/**
 * Every content field at its empty value, with dismissible as the one exception: a card can be
 * dismissed unless its own content says otherwise. The full type makes the compiler ask for a
 * value here when the feed gains a required field.
 */
const NO_CONTENT: Content = {
  title: null,
  description: null,
  nowCardTitle: null,
  nowCardDescription: null,
  dismissible: true,
  link: null,
  image: null,
  header: null,
  buttonText: null,
  buttonLink: null,
  isVideoOnly: null,
  featureInGuidedDayReview: null,
  fullScreenImage: null,
  pagedContent: null,
};
/**
 * The same for a page: cards below fill headline, body and background image, and the other five
 * fields stay null.
 */
const NO_PAGE: Page = {
  pageHeadline: null,
  pageBody: null,
  pageCustomPartialContentIdentifier: null,
  pageCustomFullPageContentIdentifier: null,
  pageBackgroundImage: null,
  pageVideoLink: null,
  pageVideoThumbnailUrl: null,
  pageAudioLink: null,
};

/**
 * What a card has to state for itself; cardOf supplies the rest.
 */
interface Source {
  identifier: string;
  /**
   * Age of the card in hours when the module loads, not a fixed date. With 20, activeAt lies
   * 72,000,000 ms before loadedAt.
   */
  hoursAgo: number;
  /**
   * Pages are left out here because they have their own field below, and cardOf would overwrite
   * them anyway.
   */
  content: Partial<Omit<Content, 'pagedContent'>>;
  pages: readonly Pick<Page, 'pageBackgroundImage' | 'pageBody' | 'pageHeadline'>[];
  shouldSolicitFeedback?: boolean;
}

/**
 * Read once, so that all cards count back from the same moment and keep their activeAt until the
 * module is loaded again.
 */
const loadedAt = Date.now();
/**
 * No slash is put between prefix and folder, so the prefix has to end in whatever separator the
 * address needs.
 */
const picture = (file: string) => `${APP_IMAGE_SERVICE_URL_PREFIX}mobile/${file}`;

/**
 * The order of the spreads matters: later values win, so the card's content replaces the nulls,
 * and the completed pages come last. A key passed as undefined would also replace its null, so
 * leave out a field that has no value. The prefix "static:" on the id is what the viewer goes by.
 */
const cardOf = ({
  content,
  hoursAgo,
  identifier,
  pages,
  shouldSolicitFeedback = false,
}: Source): StaticGuideCard => ({
  id: `static:${identifier}`,
  identifier,
  activeAt: subHours(loadedAt, hoursAgo).getTime(),
  category: 'guide',
  content: { ...NO_CONTENT, ...content, pagedContent: pages.map((page) => ({ ...NO_PAGE, ...page })) },
  shouldSolicitFeedback,
  dismissedAt: null,
  modalDismissedAt: null,
  firstClickedAt: null,
  sourceId: null,
});

/**
 * The flat input of explainerOf: title and description describe the card, headline and body fill
 * its page.
 */
interface Explainer {
  identifier: string;
  title: string;
  description: string;
  headline: string;
  body: string;
  /**
   * A file name without folder; the same picture serves as the card's full-screen image and as the
   * page background.
   */
  file: string;
}

/** One page that explains a control. */
const explainerOf = ({ body, description, file, headline, identifier, title }: Explainer): StaticGuideCard =>
  cardOf({
    identifier,
    hoursAgo: 2,
    content: { title, description, fullScreenImage: picture(file) },
    pages: [{ pageHeadline: headline, pageBody: body, pageBackgroundImage: picture(file) }],
  });

/**
 * Shared by title and nowCardTitle, so that the two cannot drift apart.
 */
const PANEL = 'Metabolic health panel';

/**
 * Calls cardOf directly because it needs three pages, a button and a request for feedback, none of
 * which explainerOf offers. The pages appear in the array's order.
 */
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
  },
  pages: [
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
});

/**
 * The body is a template string because it inserts the help center's address into a Markdown link.
 */
export const STRENUOUS_EXERCISE_EXPLAINER = explainerOf({
  identifier: 'strenuous_exercise_explainer',
  title: 'Strenuous Exercise Explained',
  description: 'The option "Strenuous?" of an exercise log',
  headline: 'Hard work can raise glucose',
  body: `In a hard workout your liver hands out sugar for your muscles, and your glucose may rise without any food. That is healthy, and it should not cost you points.\n\nMark such a workout as strenuous, and its zone shows a heart in place of a score. [Read more about exercise and glucose](${HELP_CENTER_URL}/strenuous-exercise).`,
  file: 'explainer_strenuous.jpeg',
});

export const EXCLUDE_GLUCOSE_EXPLAINER = explainerOf({
  identifier: 'exclude_glucose_explainer',
  title: 'When to Use “Ignore Glucose” and Why',
  description: 'Leaving glucose out of scores and statistics',
  headline: 'When readings are not yours to learn from',
  body: 'A night on the arm with the sensor, a sauna or a sensor that is coming loose: now and then readings say little about your body.\n\nTidera leaves them out of your scores and averages when you choose “Ignore Glucose” in the menu of the chart, or tick the box in a lifestyle log. You can bring them back whenever you like.',
  file: 'lifestyle-explainer.png',
});

/**
 * The card's id comes from the identifier, giving "static:ignore_entry_explainer", and not from
 * the name of the constant.
 */
export const EXLCUDE_ENTRY_EXPLAINER = explainerOf({
  identifier: 'ignore_entry_explainer',
  title: 'Excluding Entries From Zone',
  description: 'The option "Don\'t extend zone" of a log',
  headline: 'Keep an entry out of the zone',
  body: 'Every entry makes its zone last for two more hours. With this option the entry stays on your timeline, but the zone ends when it would have ended without it.\n\nWhere there is no zone yet, the entry still begins one. The first log of a zone therefore always counts.',
  file: 'explainer_strenuous.jpeg',
});
