import type { BlogPost } from '@/data/library/records/BlogPost';
import { configuration } from '@/platform/configuration';

/** A post as it is written. The app lists and searches it; its page lies on the web. */
export interface PostSource {
  slug: string;
  title: string;
  category: string;
  tags: readonly string[];
  /** The lab value that it is about. */
  biomarker?: string;
  /** "yyyy-MM-dd" */
  published: string;
  description: string;
  text: string;
}

const CHARACTERS_IN_A_MINUTE = 1200;
const MARKS = /^(?:- |\d+\. |## )|\*\*/gm;

const slugOf = (name: string) =>
  name
    .toLowerCase()
    .replaceAll("'", '')
    .replaceAll(/[^a-z0-9]+/g, '-');

function toPost({
  biomarker,
  category,
  description,
  published,
  slug,
  tags,
  text,
  title,
}: PostSource): BlogPost {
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
    read_time: Math.max(1, Math.round(text.length / CHARACTERS_IN_A_MINUTE)),
    hero_image: {
      image_src: `${configuration.BLOG_URL ?? ''}/posts/${slug}/${slug}.jpg`,
      image_alt: title,
    },
    tags: tags.map((tag) => ({ tag_name: tag, tag_slug: slugOf(tag) })),
    podcast_url: '',
    article_highlights: [],
    link: page,
    // Only the search reads it, so the text of a post is not touched before.
    get body_text() {
      return text.replaceAll(MARKS, '').trim().replaceAll(/\s+/g, ' ');
    },
    ...(biomarker && { biomarker }),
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
