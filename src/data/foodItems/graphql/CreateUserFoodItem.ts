import { graphql } from '@/data/gql';

export const CreateUserFoodItem = graphql(`
  mutation CreateUserFoodItem($input: NewUserFoodItemInput!) {
    newUserFoodItem(input: $input) {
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
  }
`);
