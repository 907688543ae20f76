/*
 * Holds one blog post as plain data, which the posts module passes to postsOf along with the
 * others.
 */
import type { PostSource } from '@/content/writing/postsOf';

/**
 * Links find a post by the last segment of their address, so changing the slug breaks stories that
 * point to it. In the text, blank lines separate paragraphs, and a backtick would have to be
 * escaped.
 */
export const aCoolDarkBedroom: PostSource = {
  slug: 'a-cool-dark-bedroom',
  title: 'The bedroom check',
  category: 'Sleep & Stress',
  tags: ['Sleep', 'Environment', 'Habits'],
  published: '2022-06-27',
  description: 'Cool, dark, quiet. And slightly boring.',
  text: `
To fall asleep, your body must lose about two degrees Fahrenheit at its core. It does so through warm hands and feet. A room between 60 and 67 degrees helps, and so do socks, oddly enough. A hot shower an hour or two before bed works the same way: it brings blood to the skin, and the inside cools down.

Darkness matters more than we thought. In a small study from Chicago, people who slept one night with the ceiling light on had a faster pulse and more insulin resistance in the morning. Cover the little lamps on chargers, and hang a real curtain if there is a street light.

For noise, a fan is better than silence broken by motorcycles.

Stand in the door tonight and look around. Is there a desk with work, a pile of laundry, a television? A room tells you what to do in it. Let this one say a single thing.
`,
};
