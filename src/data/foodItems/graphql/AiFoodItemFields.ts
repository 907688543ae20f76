/*
 * Selects one analysed food. Both job status queries spread this fragment, so foods from a photo
 * and from a description arrive with the same fields.
 */
import { graphql } from '@/data/gql';

export const AiFoodItemFields = graphql(`
  fragment AiFoodItemFields on OpenAiFoodItemResult {
    id
    name
    brand
    servingUnit
    servingAmount
    servingMassGrams
    macros {
      ...ComprehensiveMacros
    }
    iconUrl
    barcode
    ingredientsDescription
    isCommonFood
    servingSizes {
      quantity
      unitName
    }
    servingUnits {
      unitName
      value
    }
  }
`);
