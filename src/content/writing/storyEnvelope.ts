/*
 * Wraps a content in the full set of story fields, filling those that the callers do not supply
 * with fixed defaults. The numeric id and the group id follow from the slug alone and the parent
 * id from the folder, so the same input gives the same story on each run.
 */
import type { StoryblokStory } from '@/data/library/records/StoryblokStory';

import { derivedId, derivedUuid } from './derivedId';

interface Envelope<Content> {
  folder: string;
  slug: string;
  name: string;
  /** ISO 8601, or a day of it. */
  published: string;
  /**
   * When left out, it is derived from the slug without the folder, so equal slugs in two folders
   * would share it.
   */
  uuid?: string;
  position?: number;
  tags?: readonly string[];
  content: Content;
}

/** Puts a content into the form in which the CMS delivers it. */
export function storyEnvelope<Content>({
  content,
  folder,
  name,
  position = 0,
  published,
  slug,
  tags = [],
  uuid = derivedUuid(slug),
}: Envelope<Content>): StoryblokStory<Content> {
  // A bare day is set to noon UTC: "2024-01-01" becomes "2024-01-01T12:00:00.000Z", which is still
  // the same day from UTC-12 to UTC+11.
  const time = published.includes('T') ? published : `${published}T12:00:00.000Z`;
  return {
    name,
    created_at: time,
    published_at: time,
    updated_at: time,
    id: derivedId(slug),
    uuid,
    content,
    slug,
    full_slug: `${folder}/${slug}`,
    sort_by_date: null,
    position,
    tag_list: tags,
    is_startpage: false,
    parent_id: derivedId(folder),
    meta_data: null,
    group_id: derivedUuid(`group ${slug}`),
    first_published_at: time,
    release_id: null,
    lang: 'default',
    path: null,
    alternates: [],
    default_full_slug: null,
    translated_slugs: null,
  };
}
