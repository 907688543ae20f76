/*
 * The common selection for a stored food. Timestamps are not in it, so queries add them where
 * needed.
 */
import { graphql } from '@/data/gql';

export const UserFoodItemFields = graphql(`
  fragment UserFoodItemFields on UserFoodItem {
    userId
    userFoodItemId
    name
    displayName
    macros
    metadata
    sourceProvider
    sourceProviderId
    quantity
    unit
    massGrams
    ingredients
    barcode
  }
`);
