/*
 * Finds the stories that belong to a screen, by the tags in their content, and puts hand-picked
 * ones first. The pinned list only sets the order: a story still needs the screen's tag to appear.
 */
import { storyMap } from '@/content/libraryCollections';
import type { LearnArticle } from '@/data/library/records/LearnArticle';
import type { RelatedAppScreenTag } from '@/data/library/records/RelatedAppScreenTag';

/**
 * Partial, because a screen without pinned slugs is normal and keeps the plain order.
 */
type SlugsByTag = Readonly<Partial<Record<RelatedAppScreenTag, readonly string[]>>>;

/** What comes first where a screen suggests articles. */
export const RELATED_CONTENT_PINNED_SLUGS: SlugsByTag = {
  'MY-DATA-SPIKE_COUNT': [
    'what-is-a-glucose-spike',
    'metabolic-basics-what-can-cause-a-glucose-spike',
    'varnek-glucose-spikes',
    'varnek-glucose-spike-shape-duration',
    'varnek-glucose-spike-frequency',
    'varnek-mitigating-glucose-spikes',
    'varnek-hyperglycemia-hypoglycemia',
  ],
  'PROGRAMS-GLP1': [
    'glp1-program-your-journey',
    'glp1-program-starting-out',
    'glp1-program-protein',
    'glp1-program-fiber',
    'glp1-program-exercise',
    'glp1-program-plateaus',
    'glp1-program-maintenance',
    'glp1-program-tapering',
  ],
};

/** The articles and lessons that belong to a screen. */
export function getRelatedContent(tag: RelatedAppScreenTag | undefined): LearnArticle[] {
  // No tag means no screen to match, so nothing is suggested.
  if (!tag) return [];
  const tagged = Object.values(storyMap).filter(({ content }) => content.relatedAppScreens?.includes(tag));
  // Follows the order of the slugs. One that matches no tagged story becomes an empty array, which
  // flatMap removes.
  const pinned = (RELATED_CONTENT_PINNED_SLUGS[tag] ?? []).flatMap(
    (slug) => tagged.find((story) => story.slug === slug) ?? [],
  );
  // The pinned stories are the same objects as in tagged, so comparing by reference is enough to
  // avoid showing them twice.
  return [...pinned, ...tagged.filter((story) => !pinned.includes(story))];
}
