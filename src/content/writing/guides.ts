import type { GuideProfile } from '@/data/library/records/Recipe';
import { configuration } from '@/platform/configuration';

import { cmsAsset } from './cmsFiles';
import { derivedUuid } from './derivedId';
import { storyEnvelope } from './storyEnvelope';

interface GuideSource {
  name: string;
  bio: string;
  website: string;
}

function toProfile({ bio, name, website }: GuideSource): GuideProfile {
  const slug = name.toLowerCase().replaceAll(' ', '-');
  const story = storyEnvelope({
    folder: 'guidance/guide-profiles',
    slug,
    name,
    published: '2024-01-01',
    content: {
      _uid: derivedUuid(`guide ${name}`),
      component: 'guide-profile' as const,
      name,
      bio,
      avatar_image: cmsAsset(`${slug}.jpg`, '400x400'),
      profile_image: cmsAsset(`${slug}.jpg`, '400x400'),
      instagram_url: '',
      tiktok_url: '',
      website_url: website,
    },
  });
  return { ...story, _stopResolving: true };
}

const pageOf = (slug: string) => `${configuration.WEB_SITE_URL ?? ''}/blog/authors/${slug}`;

const SOURCES: readonly GuideSource[] = [
  {
    name: 'Ines Varga',
    website: pageOf('ines-varga'),
    bio: 'Ines is a dietitian who would rather cook than count. She tries every recipe with a sensor on her own arm first, and keeps those that taste good and leave the line calm. When she is not in the kitchen, she is in her garden behind it.',
  },
  {
    name: 'Paula Okafor',
    website: pageOf('paula-okafor'),
    bio: 'Paula trained as a chef and turned to lighter food when her father was told to watch his glucose. Her dishes need few pans, keep for two days and please people who never think about carbs.',
  },
];

/** Who presents recipes, by name. Other authors have no page of their own. */
export const guides: Readonly<{ [name: string]: GuideProfile }> = Object.fromEntries(
  SOURCES.map((source) => [source.name, toProfile(source)]),
);
