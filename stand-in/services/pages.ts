import type { CreateService } from '../service';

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
  '/credits/open-food-facts': ['Open Food Facts', 'A food database that everyone can add to.'],
  '/credits/open-database-license': ['Open Database License', 'What may be done with the database.'],
};

const htmlPage = (title: string, text: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 17px sans-serif; margin: 24px"><h1>${title}</h1><p>${text}</p></body>`;

/** The web app and the blog, as far as the app opens them. */
export const pages: CreateService =
  () =>
  ({ method, path }) => {
    const page = PAGES[path];
    if (method !== 'GET' || !page) return undefined;
    return { name: `GET ${path}`, answer: () => ({ type: 'text/html', body: htmlPage(...page) }) };
  };
