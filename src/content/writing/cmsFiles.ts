import type { ContentVideoBlock, StoryblokAsset, StoryblokLink } from '@/data/library/records/StoryblokStory';
import { configuration } from '@/platform/configuration';

import { derivedId, derivedUuid } from './derivedId';

/** A file of the CMS, by its name there. Without a name the field is empty. */
export function cmsAsset(file = '', size = '1200x800'): StoryblokAsset {
  const text = file ? '' : null;
  const key = derivedUuid(file).slice(0, 8) + '00';
  return {
    id: file ? derivedId(file) : null,
    alt: text,
    name: '',
    focus: text,
    title: text,
    source: text,
    filename: file ? `${configuration.STORYBLOK_ASSETS_URL ?? ''}/f/1/${size}/${key}/${file}` : '',
    copyright: text,
    fieldtype: 'asset',
    meta_data: {},
  };
}

export const cmsLink = (url = ''): StoryblokLink => ({
  id: '',
  url,
  linktype: url ? 'url' : 'story',
  fieldtype: 'multilink',
  cached_url: url,
});

/** A film on the stream host, by its id there. */
export const cmsVideo = (playbackId: string, thumbnail = cmsAsset()): ContentVideoBlock => ({
  _uid: derivedUuid(`video ${playbackId}`),
  component: 'video',
  url: cmsLink(`${configuration.VIDEO_URL ?? ''}/${playbackId}/highest.mp4`),
  thumbnail,
});
