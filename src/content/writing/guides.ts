/*
 * Builds the profile stories of recipe presenters once, when the module loads, keyed by display
 * name. Each source goes through toProfile, which derives a slug from the name and wraps the texts
 * in a story envelope. recipesOf.ts looks a guide up by that key and puts the same object into
 * each recipe that names it, so a key here is also a value its sources may use.
 */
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
  // "Ines Varga" becomes "ines-varga". The story's id, its uuid and the address of both images
  // follow from this slug, so a renamed guide gets new ones. The slug handed to pageOf is spelled
  // out separately and has to be changed along with the name.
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

/** Who presents recipes, by name. Other authors have no page of their own. */
export const guides = {
  'Ines Varga': toProfile({
    name: 'Ines Varga',
    website: pageOf('ines-varga'),
    bio: 'Ines is a dietitian who would rather cook than count. Her recipes have much protein and fiber and little sugar, and they have to taste good on a Tuesday. When she is not in the kitchen, she is in her garden behind it.',
  }),
  'Noor Haddad': toProfile({
    name: 'Noor Haddad',
    website: pageOf('noor-haddad'),
    bio: 'Noor trained as a chef and turned to lighter food when her father was told to watch his glucose. Her dishes need few pans, keep for two days and please people who never think about carbs.',
  }),
  'Team Tidera': toProfile({
    name: 'Team Tidera',
    website: pageOf('team-tidera'),
    bio: 'Engineers, dietitians and designers share one kitchen at Tidera. Their recipes are the quick ones, for people who have to get back to work.',
  }),
};
