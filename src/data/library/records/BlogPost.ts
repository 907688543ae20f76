/** A post of the blog. Its page lies on the web; what is here serves lists and the search. */
export interface BlogPost {
  slug: string;
  title: string;
  description: string;
  canonical_url: string;
  /** Without a time zone. */
  published_at: string;
  updated_at: string;
  authors: readonly { author_name: string; author_slug: string }[];
  reviewers: readonly { author_name: string; author_slug: string }[];
  categories: readonly { category_name: string; category_slug: string }[];
  article_types: readonly { type_name: string; type_slug: string }[];
  /** Minutes. */
  read_time: number;
  hero_image: { image_src: string; image_alt: string };
  tags: readonly { tag_name: string; tag_slug: string }[];
  podcast_url: string;
  article_highlights: readonly string[];
  link: string;
  body_text: string;
  biomarker?: string;
  __type: 'post';
}
