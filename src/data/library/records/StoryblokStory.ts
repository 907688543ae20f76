/** A picture or file of the CMS. Without a `filename` there is none. */
export interface StoryblokAsset {
  id: number | null;
  alt: string | null;
  name: string;
  focus: string | null;
  title: string | null;
  source: string | null;
  filename: string;
  copyright: string | null;
  fieldtype: 'asset';
  meta_data: object;
}

export interface StoryblokLink {
  id: string;
  url: string;
  linktype: 'url' | 'story' | 'asset';
  fieldtype: 'multilink';
  cached_url: string;
}

export interface ContentVideoBlock {
  _uid: string;
  component: 'video';
  url: StoryblokLink;
  thumbnail: StoryblokAsset;
}

/** A record of the CMS: the envelope is the same for articles, recipes and authors. */
export interface StoryblokStory<Content> {
  name: string;
  created_at: string;
  published_at: string;
  updated_at: string;
  id: number;
  uuid: string;
  content: Content;
  slug: string;
  /** The folder, "/" and the slug. */
  full_slug: string;
  sort_by_date: string | null;
  position: number;
  tag_list: readonly string[];
  is_startpage: boolean;
  parent_id: number;
  meta_data: null;
  group_id: string;
  first_published_at: string;
  release_id: null;
  lang: string;
  path: null;
  alternates: readonly never[];
  default_full_slug: null;
  translated_slugs: null;
  _stopResolving?: boolean;
}

/** The records of one collection by their slugs. */
export type ContentCollectionIndex<Record> = Readonly<{ [slug: string]: Record }>;
