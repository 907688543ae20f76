/*
 * Holds a dip recipe as one data object that also carries its own tags.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The seeds are ground dry before the vegetables go in, since wet seeds would clump instead of
 * turning fine. The garlic is charred in its skin, which shields it from burning, and is peeled
 * afterwards. The title uses a curly apostrophe, so it doesn't end the single-quoted string.
 */
export const tideraPumpkinSeedDip: RecipeSource = {
  slug: 'tidera-pumpkin-seed-dip',
  uuid: '2e152f59-3f0f-4dc4-97d8-ef76994a0173',
  title: 'Tidera’s pumpkin seed dip',
  mealType: 'Snack',
  published: '2026-01-19T23:07:47.276Z',
  zoneScore: '9',
  yields: 'Makes 2 cups',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  tags: ['Recipes', 'Snacks'],
  film: '074ff423aaf3f47c8c59f13717e0ce603d5b5bf2e3d0',
  parts: [
    {
      ingredients: [
        ['1½ cups', 'raw pumpkin seeds'],
        ['2', 'tomatoes, halved'],
        ['1', 'jalapeño, halved and seeded'],
        ['2 cloves', 'garlic, unpeeled'],
        ['½ cup', 'cilantro'],
        ['3 tbsp', 'lime juice'],
        ['¾ tsp', 'salt'],
      ],
      steps: [
        'Toast the pumpkin seeds in a dry pan for 4 minutes, until they pop.',
        'Char the tomatoes, jalapeño and garlic under the broiler for 6 to 8 minutes.',
        'Grind the seeds finely in a food processor.',
        'Peel the garlic, and blend it with the vegetables, cilantro, lime juice and salt into the seeds.',
        'Thin the dip with a little water, and serve it with sliced vegetables.',
      ],
    },
  ],
};
