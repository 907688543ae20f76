/*
 * Carries one baked egg recipe together with editorial extras: a short pitch, a preparation note
 * and a film id, all stored as plain strings.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The oven heat is given only in preparation, not in the steps, so the baking step relies on that
 * field being shown first. The counts go together: 1 avocado makes 2 halves, which hold 2 eggs and
 * give 2 servings. The flesh is scooped out before the egg goes in, or the egg would run over.
 */
export const avocadoBakedEggs: RecipeSource = {
  slug: 'avocado-baked-eggs',
  uuid: '2f464a63-9ede-493b-b2c2-4f751906fee1',
  title: 'Avocado baked eggs',
  mealType: 'Breakfast',
  published: '2025-12-15T21:22:06.830Z',
  zoneScore: '10',
  yields: 'Makes 2 servings',
  author: 'Team Tidera',
  whyWeLoveIt:
    'Fat, fiber and protein in one shell, and hardly any carbs: a breakfast that keeps your line calm until lunch.',
  preparation: 'Heat the oven to 425 °F',
  film: '9e2213ad9b25899c3d84e40d8d006184f3f65825cff0',
  guide: 'Team Tidera',
  parts: [
    {
      ingredients: [
        ['1', 'ripe avocado'],
        ['2', 'small eggs'],
        ['1 tbsp', 'chopped chives'],
        ['1 tbsp', 'crumbled feta'],
        ['1 pinch', 'chili flakes'],
        ['1 pinch', 'salt'],
      ],
      steps: [
        'Halve the avocado and take out the stone.',
        'Scoop out some flesh, so that an egg fits.',
        'Set the halves in a small dish where they cannot tip.',
        'Crack an egg into each.',
        'Bake for 15 minutes, until the white is firm. If you are pregnant or your immune system is weak, wait until the yolk is too.',
        'Sprinkle with chives, feta, chili and salt.',
      ],
    },
  ],
};
