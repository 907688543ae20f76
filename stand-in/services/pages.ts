/*
 * Serves web pages by GET, each made from a title and a text that `htmlPage` puts into one frame.
 * A path is looked up first in the fixed list and then by functions for issues, biomarker guides,
 * the GLP-1 program, posts and help articles. Each of these returns a pair of title and text, or
 * undefined to let the next one try. When none knows the path, the service returns undefined too,
 * and the call goes on to other services.
 */
import type { PostSource } from '../../src/content/writing/postsOf';
import { loadFolder } from '../loadFolder';
import { BIOMARKERS } from '../sample/biomarkers';
import type { CreateService } from '../service';

/** An issue that the app has reported. */
const ISSUE = /^\/team\/issues\/(APP-\d+)$/;

/**
 * A path listed here wins over the functions below, so an entry can replace a page that they would
 * make. The texts are HTML, as the links under "/blog" show.
 */
const PAGES: Record<string, [title: string, text: string]> = {
  '/home/forgot-password': ['Forgot your password?', 'Here the web app would send you a new one.'],
  '/account/billing': ['Billing', 'Here the web app would show your subscription.'],
  '/blog': [
    'Blog',
    '<a href="/blog/a-walk-after-meals">A walk after meals</a><br><a href="/blog/sleep">Sleep</a>',
  ],
  '/blog/a-walk-after-meals': ['A walk after meals', 'Ten minutes take the top off the rise.'],
  '/blog/sleep': ['Sleep', 'After a short night the same breakfast raises glucose more.'],
  '/blog/vegetables-first': ['Vegetables first', 'The order of a meal changes how it raises glucose.'],
  '/blog/guide_to_biological_age': ['Biological age', 'How old your blood looks beside that of others.'],
  '/blog/eating-with-your-cycle': [
    'What to eat in each phase of your cycle',
    'During your period, iron: lentils, beef, spinach with lemon. Before ovulation, whole grains and fruit, which you now handle best. Around ovulation, plenty of fiber. After it, more protein and slow carbs, and a little more of everything.',
  ],
  '/blog/womens-metabolic-health': [
    "Six ways metabolic health shapes women's health",
    'Regular cycles, fertility, a safe pregnancy, steady energy, an easier menopause and a healthy heart: insulin has a hand in all of them.',
  ],
  '/blog/metabolic-strategies-for-women': [
    'Ask an expert: strategies that fit women',
    'Fast overnight and not until noon, lift weights twice a week, and plan the hardest workouts for the first half of your cycle.',
  ],
  '/blog/glucose-sensors-and-pcos': [
    'What a glucose sensor shows with PCOS',
    'Many women with PCOS see high and long rises after carbs. The sensor shows which meals keep the line calm, and so spare insulin.',
  ],
  '/articles/what-apob-tells-you': [
    'What ApoB tells you',
    'It counts the particles that can settle in your arteries.',
  ],
  '/links/apob-guide': ['The ApoB Challenge', 'Here the web site would tell how to take part.'],
  '/links/feedback': ['What do you think?', 'Here a survey would ask what you like and what you miss.'],
  '/links/walkin': ['Order your panel', 'Here the web app would find you a lab nearby.'],
  '/legal/terms': ['Terms of Service', 'Here the web site would show the terms.'],
  '/legal/privacy': ['Privacy Policy', 'Here the web site would show the policy.'],
  '/dietitian': ['Your dietitian', 'Here the partner would show your appointments.'],
  '/gift-cards': ['Gift cards', 'Here the web site would sell gift cards.'],
  '/team/insight-cards': ['Insight Card Tooling', 'Here the team would read how to add insights.'],
  '/partner-recipes/dukkah': [
    'Dukkah',
    'Toast ½ cup of hazelnuts, ¼ cup of sesame, 2 tbsp of coriander seeds and 1 tbsp of cumin seeds one after the other in a dry pan. Let them cool, and pound them coarsely with ½ tsp of salt.',
  ],
  '/partner-recipes/french-cafe-breakfast': [
    'French café breakfast',
    'Here the partner would show the same breakfast with more pictures.',
  ],
  '/partner-recipes/roast-chicken': [
    'Roast chicken',
    'Salt a chicken of 4 lb the evening before. Rub it with butter, fill it with a lemon and thyme, and roast it at 425 °F for about 70 minutes, until the thigh reaches 165 °F. Let it rest for 15 minutes.',
  ],
  '/partner-recipes/turmeric-tea-tonic': [
    'Turmeric tea tonic',
    'Simmer 1 inch of turmeric, 1 inch of ginger and a little black pepper in 2 cups of water for 10 minutes. Strain, and add lemon juice.',
  ],
  '/feedback/promoter': ['What do you love?', 'Here the survey would ask what you like best.'],
  '/feedback/passive': ['What could be better?', 'Here the survey would ask what you miss.'],
  '/feedback/detractor': ['What went wrong?', 'Here the survey would ask what you would change.'],
  '/credits/open-food-facts': ['Open Food Facts', 'A food database that everyone can add to.'],
  '/credits/open-database-license': ['Open Database License', 'What may be done with the database.'],
};

/**
 * The text goes in unescaped because the blog list and the posts bring their own tags.
 */
const htmlPage = (title: string, text: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 17px sans-serif; margin: 24px"><h1>${title}</h1><p>${text}</p></body>`;

function issuePage(path: string): [string, string] | undefined {
  // `exec` gives null when the path doesn't match; the empty list then leaves `name` undefined.
  // "/team/issues/APP-12" gives "APP-12", which becomes the title.
  const [, name] = ISSUE.exec(path) ?? [];
  return name ? [name, 'Here the team would follow the issue.'] : undefined;
}

/** Each biomarker has a guide. */
function guidePage(path: string): [string, string] | undefined {
  const biomarker = BIOMARKERS.find(({ key }) => path === `/blog/guide_to_${key}`);
  // Without a biomarker this passes undefined on, and the search for a page continues.
  return biomarker && [biomarker.name, biomarker.about];
}

/** An article of the help centre is about what its address says. */
function helpPage(path: string): [string, string] | undefined {
  // Folders and a leading number are dropped: "/help/article/12-sleep-tips" gives "sleep tips",
  // and the title becomes "Sleep tips". A last part that is only a number, such as "12", has no
  // hyphen after it and stays as the topic.
  const topic = path.match(/^\/help\/(?:.+\/)?(?:\d+-)?([\w-]+)$/)?.[1]?.replaceAll('-', ' ');
  return topic
    ? [topic.replace(/^./, (first) => first.toUpperCase()), `Here the help centre would explain it.`]
    : undefined;
}

/** The stories of the GLP-1 program. */
function programPage(path: string): [string, string] | undefined {
  // The topic may hold only small letters and hyphens: "/blog/glp1-program-first-week" gives
  // "first week". With a digit in it the path doesn't match, and the later functions get their
  // turn.
  const [, topic] = path.match(/^\/blog\/glp1-program-([a-z-]+)$/) ?? [];
  return topic
    ? ['GLP-1 Program', `Here the blog would tell about ${topic.replaceAll('-', ' ')}.`]
    : undefined;
}

/**
 * Loaded once with the module, so all requests look in the same list.
 */
const posts = loadFolder<PostSource>('../src/content/posts');

/**
 * The lazy `+?` ends at the nearest pair of stars. In "**a** or **b**" a greedy match would make
 * one bold piece of everything from a to b.
 */
const bold = (text: string) => text.replaceAll(/\*\*(.+?)\*\*/g, '<b>$1</b>');

/** A post is written in blocks, parted by an empty line: a paragraph, "- item" or "1. step". */
function blockOf(block: string): string {
  // The start of the first line decides for the whole block, so a paragraph and a list need an
  // empty line between them.
  const tag = block.startsWith('- ') ? 'ul' : /^\d+\. /.test(block) ? 'ol' : undefined;
  if (!tag) return `<p>${bold(block)}</p>`;
  // Each line becomes an item of its own, so an item must not run over two lines. The mark is cut
  // off up to the first space: "- lentils" gives "lentils", and "12. Stir" gives "Stir".
  const items = block.split('\n').map((line) => `<li>${bold(line.replace(/^\S+ /, ''))}</li>`);
  return `<${tag}>${items.join('')}</${tag}>`;
}

/** The posts that the app's library lists. */
function postPage(path: string): [string, string] | undefined {
  const post = posts.find(({ slug }) => path === `/blog/${slug}`);
  // Stays undefined without a post, and is used only behind the `post &&` below, so the word
  // "undefined" never gets into a page.
  const picture = post && `<img alt="" src="/blog/posts/${post.slug}/${post.slug}.jpg" width="100%">`;
  // `trim` comes before the split so that line breaks around the text don't end up in its first or
  // last block. Each block then becomes a paragraph or a list of its own.
  return (
    post && [
      post.title,
      `${picture}<p><b>${post.description}</b></p>${post.text.trim().split('\n\n').map(blockOf).join('')}`,
    ]
  );
}

/** The web app and the blog, as far as the app opens them. */
export const pages: CreateService =
  () =>
  ({ method, path }) => {
    // The order matters where two sources know the same path: a biomarker guide, for example,
    // comes before a post with the same address.
    const page =
      PAGES[path] ??
      issuePage(path) ??
      guidePage(path) ??
      programPage(path) ??
      postPage(path) ??
      helpPage(path);
    // The page has been looked up by now, but its HTML is put together only when the answer is
    // asked for.
    if (method !== 'GET' || !page) return undefined;
    return { name: `GET ${path}`, answer: () => ({ type: 'text/html', body: htmlPage(...page) }) };
  };
