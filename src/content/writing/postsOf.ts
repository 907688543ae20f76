import type { BlogPost } from '@/data/library/records/BlogPost';
import { configuration } from '@/platform/configuration';

/** A post as the library needs it; its page lies on the web. */
export interface PostSource {
  slug: string;
  title: string;
  category: string;
  /** "yyyy-MM-dd" */
  published: string;
  minutes: number;
  description: string;
  text: string;
}

const slugOf = (name: string) => name.toLowerCase().replaceAll(/[^a-z]+/g, '-');

function toPost({ category, description, minutes, published, slug, text, title }: PostSource): BlogPost {
  const page = `${configuration.WEB_SITE_URL ?? ''}/blog/${slug}`;
  return {
    slug,
    title,
    description,
    canonical_url: page,
    published_at: `${published}T08:00:00`,
    updated_at: `${published}T08:00:00`,
    authors: [{ author_name: 'Team Tidera', author_slug: 'team-tidera' }],
    reviewers: [],
    categories: [{ category_name: category, category_slug: slugOf(category) }],
    article_types: [],
    read_time: minutes,
    hero_image: {
      image_src: `${configuration.BLOG_URL ?? ''}/posts/${slug}/${slug}.jpg`,
      image_alt: title,
    },
    tags: [],
    podcast_url: '',
    article_highlights: [],
    link: page,
    body_text: text,
    __type: 'post',
  };
}

type Posts = Readonly<{ [slug: string]: BlogPost }>;

/** The posts by their slugs, and once more within their categories. */
export function postsOf(sources: readonly PostSource[]): {
  posts: Posts;
  categories: Readonly<{ [title: string]: Posts }>;
} {
  const posts = sources.map(toPost);
  const indexOf = (some: readonly BlogPost[]) => Object.fromEntries(some.map((post) => [post.slug, post]));
  const titles = [...new Set(sources.map(({ category }) => category))];
  return {
    posts: indexOf(posts),
    categories: Object.fromEntries(
      titles.map((title) => [
        title,
        indexOf(posts.filter(({ categories }) => categories[0]?.category_name === title)),
      ]),
    ),
  };
}
