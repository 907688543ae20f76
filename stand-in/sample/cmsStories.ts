/** What the CMS holds beside the content that is built into the app. */
interface Source {
  slug: string;
  /** The folder within "learn-contents". */
  folder: string;
  title: string;
  created: string;
  content: object;
}

const AUTHOR = 'db494980-b8c9-4921-ba24-69e37d696332';

const text = (words: string, ...marks: object[]) => ({
  type: 'text',
  text: words,
  ...(marks.length > 0 && { marks }),
});
const bold = { type: 'bold' };
const link = (href: string) => ({
  type: 'link',
  attrs: { href, uuid: null, anchor: null, target: '_self', linktype: 'url' },
});
const block = (type: string, ...content: object[]) => ({ type, content });
const heading = (words: string) => ({ ...block('heading', text(words)), attrs: { level: 2 } });
const items = (type: string, ...lines: string[]) =>
  block(type, ...lines.map((line) => block('list_item', block('paragraph', text(line)))));

const lowAndHigh = (address: string) => [
  block(
    'paragraph',
    text('Your sensor reads glucose every few minutes. Most of the time the line stays between '),
    text('70 and 140 mg/dL', bold),
    text('. Now and then it does not, and often there is a plain reason.'),
  ),
  heading('When the line is high'),
  items(
    'bullet_list',
    'A meal with many quick carbs, above all on an empty stomach.',
    'Hard exercise: your liver hands out sugar for your muscles.',
    'Stress, a cold, or a night of little sleep.',
  ),
  heading('When the line is low'),
  block(
    'paragraph',
    text(
      'Lying on the sensor presses on the tissue around it and makes it read too low. The line drops and ',
    ),
    text('comes back within minutes once you turn over.'),
  ),
  heading('What to do'),
  items(
    'ordered_list',
    'Are you shaky, sweaty or confused? Take 15 grams of sugar at once, whatever the number says.',
    'Measure with a finger prick if the reading does not fit.',
    'Talk to your doctor when lows come back, or when you take medicine that lowers glucose.',
  ),
  block(
    'paragraph',
    text('Read on: '),
    text('how a sensor works', link(`${address}/learn/how-a-sensor-works`)),
    text('.'),
  ),
];

const howItWorks = [
  block(
    'paragraph',
    text(
      'A thread as thin as a hair lies just under your skin. It measures the glucose in the fluid between your cells.',
    ),
  ),
  heading('Why it lags behind'),
  block(
    'paragraph',
    text(
      'Glucose reaches that fluid five to fifteen minutes after your blood. When it moves fast, a finger prick and your sensor differ.',
    ),
  ),
  {
    type: 'blok',
    attrs: {
      body: [
        {
          component: 'global-reference',
          reference: {
            name: 'How to put on a sensor',
            content: { component: 'learn-video', title: 'How to put on a sensor', muxPlaybackId: 'sensorOn' },
          },
        },
      ],
    },
  },
];

const article = (address: string, picture: string, body: object[], extras = {}) => ({
  component: 'learn-article',
  author: AUTHOR,
  body: { type: 'doc', content: body },
  image: { filename: `${address}/cms-files/f/1/1200x800/0a1b2c3d00/${picture}.jpg`, fieldtype: 'asset' },
  video: '',
  audio: '',
  ...extras,
});

const learnContents = (address: string, webApp: string): Source[] => [
  {
    slug: 'low-and-high-glucose-data',
    folder: 'help',
    title: 'Low and high glucose data',
    created: '2025-03-04',
    content: article(address, 'low-and-high', lowAndHigh(webApp), {
      audio: `${address}/videos/low-and-high/highest.mp4`,
    }),
  },
  {
    slug: 'how-a-sensor-works',
    folder: 'help',
    title: 'How a sensor works',
    created: '2025-02-11',
    content: article(address, 'sensor', howItWorks, { video: `${address}/videos/sensor/highest.mp4` }),
  },
  {
    slug: 'breathing-for-a-calm-evening',
    folder: 'videos',
    title: 'Breathing for a calm evening',
    created: '2025-01-20',
    content: { component: 'learn-video', url: `${address}/videos/breathing/highest.mp4`, author: AUTHOR },
  },
];

const news = (address: string, created: string): Source => ({
  slug: 'glucose-next-to-your-meals',
  folder: '',
  title: 'Your glucose, next to your meals',
  created,
  content: {
    ...article(address, 'glucose-next-to-your-meals', [
      block('paragraph', text('Every meal of your timeline now shows the glucose that followed it.')),
      heading('See it for yourself'),
      items(
        'bullet_list',
        'Open Today and scroll to a meal of this morning.',
        'Its score appears two hours after you have eaten.',
        'Press it to see what moved the line.',
      ),
    ]),
    type: 'Article',
    video: [],
    prominence: 'full-screen',
    featureFlag: '',
    relatedAppScreens: [],
  },
});

function toStory(root: string, { content, created, folder, slug, title }: Source) {
  const time = `${created}T12:00:00.000Z`;
  return {
    name: title,
    uuid: `story-${slug}`,
    slug,
    full_slug: [root, folder, slug].filter(Boolean).join('/'),
    created_at: time,
    published_at: time,
    updated_at: time,
    first_published_at: time,
    content: { _uid: `content-${slug}`, title, date: `${created} 00:00`, ...content },
  };
}

const author = {
  name: 'Ines Varga',
  uuid: AUTHOR,
  slug: 'ines-varga',
  full_slug: 'learn-authors/ines-varga',
  created_at: '2024-01-01T12:00:00.000Z',
  content: { _uid: 'author-ines-varga', name: 'Ines Varga', component: 'author' },
};

/** Before the sample members began, so that nothing opens over their day unasked. */
const OLD_NEWS = '2025-12-08';

/** The news came out on that day ("yyyy-MM-dd"), if it is given. */
export const cmsStories = (address: string, webApp: string, newsDay = OLD_NEWS) => [
  ...learnContents(address, webApp).map((source) => toStory('learn-contents', source)),
  toStory('app-content-library/whats-new', news(address, newsDay)),
  author,
];
