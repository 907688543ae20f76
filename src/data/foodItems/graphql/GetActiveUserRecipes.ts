/*
 * Reads the recipes, ingredients included, in one query without variables.
 */
import { graphql } from '@/data/gql';

export const GetActiveUserRecipes = graphql(`
  query GetActiveUserRecipes {
    getActiveRecipes {
      ...UserRecipeFields
    }
  }
`);
