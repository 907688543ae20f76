/*
 * Combines a seed mix that thickens overnight with a peanut butter layer, as two named parts. The
 * layer is poured over the jar that the first part fills.
 */
import type { RecipeSource } from '@/content/writing/recipesOf';

/**
 * The dry mix comes to 11 tablespoons before the protein powder: 4 of hemp, 2 each of chia,
 * flaxseed and coconut, and 1 of cocoa. That soaks up 1 cup of milk overnight, and the extra
 * splash corrects a mix that set too firm. Warm water loosens the peanut butter enough to pour.
 */
export const chocolatePeanutButterOvernightNoOats: RecipeSource = {
  slug: 'chocolate-peanut-butter-overnight-no-oats',
  uuid: '1412bb98-a3b0-4b13-858d-00fa0fe96192',
  title: 'Chocolate peanut butter overnight “no oats”',
  mealType: 'Breakfast',
  published: '2025-12-08T21:28:16.012Z',
  zoneScore: '10',
  yields: 'Makes 2 servings',
  author: 'Ines Varga',
  guide: 'Ines Varga',
  tags: ['Breakfast', 'Recipes'],
  film: '502914a52e3f3b93f0700a767c2b8f8983c22c54ed19',
  parts: [
    {
      name: 'No oats',
      ingredients: [
        ['¼ cup', 'hemp hearts'],
        ['2 tbsp', 'chia seeds'],
        ['2 tbsp', 'ground flaxseed'],
        ['2 tbsp', 'unsweetened shredded coconut'],
        ['1 tbsp', 'unsweetened cocoa powder'],
        ['1 scoop', 'unsweetened chocolate or vanilla protein powder'],
        ['1 cup', 'unsweetened almond milk'],
      ],
      steps: [
        'Mix everything dry in a jar. Pour in the milk and shake or stir until no powder is left.',
        'Chill overnight, and add a splash of milk in the morning if it is too thick.',
      ],
    },
    {
      name: 'Peanut butter top',
      ingredients: [
        ['2 tbsp', 'natural peanut butter'],
        ['1 tbsp', 'warm water'],
        ['1 pinch', 'salt'],
        ['', 'Crushed peanuts'],
      ],
      steps: [
        'Stir peanut butter, water and salt until it runs off the spoon.',
        'Pour it over the jar and scatter peanuts on top.',
      ],
    },
  ],
};
