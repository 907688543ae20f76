/*
 * Imports water consumption; the daily sums go through ImportDailyWaterIntakeSumMutation.
 */
import { graphql } from '@/data/gql';

export const ImportWaterConsumptionMutation = graphql(`
  mutation ImportWaterConsumptionMutation($input: ImportWaterConsumptionInput!) {
    importWaterConsumption(input: $input)
  }
`);
