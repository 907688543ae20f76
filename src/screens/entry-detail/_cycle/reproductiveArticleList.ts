/*
 * Builds a fixed list of articles in the shape the assistant's content uses. Each entry states its
 * texts, id and slug, and one helper derives the page address and the picture path from the slug.
 * This happens once, when the module is loaded, so the configuration is read at that moment.
 */
import type { ContentArticle } from '@/data/assistant/parseToolDataFromMessage';
import { configuration } from '@/platform/configuration';

/**
 * The slug must match both the page and the picture: 'cycle-and-glucose' gives a path ending in
 * /blog/cycle-and-glucose and the picture posts/cycle-and-glucose/cycle-and-glucose.jpg. Without a
 * configured site the address is just the path from /blog on.
 */
const article = ({ slug, ...texts }: Omit<ContentArticle, 'heroImage' | 'url'>): ContentArticle => ({
  ...texts,
  slug,
  url: `${configuration.WEB_SITE_URL ?? ''}/blog/${slug}`,
  heroImage: `posts/${slug}/${slug}.jpg`,
});

/** The ids are those of the blog; one article has none there. */
export const REPRODUCTIVE_ARTICLES: ContentArticle[] = [
  article({
    id: 644,
    slug: 'cycle-and-glucose',
    title: 'Your cycle on your glucose line',
    description: 'Two weeks easy, two weeks stubborn. It has nothing to do with discipline.',
    categories: "Women's Health",
  }),
  article({
    id: 0,
    slug: 'eating-with-your-cycle',
    title: 'What to eat in each phase of your cycle',
    description: 'Iron first, protein last: four short lists for four phases.',
    categories: 'Nutrition',
  }),
  article({
    id: 2109,
    slug: 'womens-metabolic-health',
    title: "Six ways metabolic health shapes women's health",
    description: 'From the first period to the years after the last one.',
    categories: "Women's Health",
  }),
  article({
    id: 8909,
    slug: 'metabolic-strategies-for-women',
    title: 'Ask an expert: strategies that fit women',
    description: 'A doctor on fasting, training and sleep over the month.',
    categories: 'Expert Q&A',
  }),
  article({
    id: 12048,
    slug: 'glucose-sensors-and-pcos',
    title: 'What a glucose sensor shows with PCOS',
    description: 'It makes visible what insulin does, meal by meal.',
    categories: "Women's Health",
  }),
];
